using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>A row of TOURNAMENTS_PLAYERS with the player's public profile.</summary>
public readonly record struct LocalTournamentPlayer(TournamentPlayer TournamentPlayer, bool IsDirty)
{
    public bool Equals(LocalTournamentPlayer other) => TournamentPlayer == other.TournamentPlayer;

    public override int GetHashCode() => TournamentPlayer.GetHashCode();
}

/// <summary>The same by its ids alone, for writing.</summary>
public readonly record struct RawLocalTournamentPlayer(
    string UserId, string TournamentId, string TournamentSeasonId, long JoinedAt, bool IsDirty);

/// <summary>A player with the statistics of their season.</summary>
public readonly record struct LocalTournamentPlayerProfile(
    LocalTournamentPlayer LocalTournamentPlayer, IReadOnlyList<LocalTournamentPlayerGameStatisticsItem> UserGameStatistics)
{
    public TournamentPlayer TournamentPlayer => LocalTournamentPlayer.TournamentPlayer;

    public string UserId => TournamentPlayer.Player.UserId;

    public bool Equals(LocalTournamentPlayerProfile other) => TournamentPlayer == other.TournamentPlayer;

    public override int GetHashCode() => TournamentPlayer.GetHashCode();
}
