using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for the ranking in the player's group of a tournament.</summary>
public sealed class GetGroupedLeaderboardResultForm(string? leaderboardId, int limit) : FirebaseRequestForm
{
    public string? LeaderboardId { get; init; } = leaderboardId;

    public int Limit { get; init; } = limit;
}
