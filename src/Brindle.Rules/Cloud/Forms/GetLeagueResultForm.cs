using Kestrova.Core.Http.Firebase;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Asks for the ranking in a group of a league's season.</summary>
public sealed class GetLeagueResultForm(string? groupId, int season, string? leagueId) : FirebaseRequestForm
{
    public static GetLeagueResultForm Empty => new("", 0, "");

    public string? GroupId { get; init; } = groupId;

    public int Season { get; init; } = season;

    public string? LeagueId { get; init; } = leagueId;
}
