using Kestrova.Engine;

namespace Kestrova.Common.Presentation.Models;

/// <summary>A tournament, and how the player does in it.</summary>
/// <param name="TournamentEndDate">In universal time.</param>
public sealed record PlayerTournamentViewModel(
    bool IsLoading, string PlayerName, int PlayerPosition, int PlayerScore, string TournamentName, DateTime TournamentEndDate, bool IsPlayerParticipating)
{
    public static PlayerTournamentViewModel None => new(false, "", 0, 0, "", DateTime.MinValue, false) { IsNone = true };

    public bool IsNone { get; private init; }

    public bool IsTournamentCompleted => WallClock.UtcNow > TournamentEndDate;
}
