using Kestrova.Engine;

namespace Kestrova.Common.Presentation.Models;

/// <summary>The player's league, and how he does in it.</summary>
public sealed record PlayerLeagueViewModel(LeaguePlayerViewModel? Player, LeagueViewModel? League)
{
    public bool IsNone => !HasPlayer && !HasLeague;

    public bool HasPlayer => Player is not null;

    public bool HasLeague => League is not null;

    public bool IsPlayerParticipating => HasPlayer && League is { IsPlayerParticipating: true };

    /// <summary>The season is over, and its results are being counted.</summary>
    public bool IsCompleted => League is not null && WallClock.UtcNow > League.EndDate;
}
