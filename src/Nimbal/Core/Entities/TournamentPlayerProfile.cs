namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A player's statistics in one season.</summary>
public readonly record struct TournamentPlayerProfile(
    TournamentPlayer TournamentPlayer, IReadOnlyList<UserGameStatisticsItem> UserGameStatistics)
{
    public bool Equals(TournamentPlayerProfile other) => TournamentPlayer == other.TournamentPlayer;

    public override int GetHashCode() => TournamentPlayer.GetHashCode();
}
