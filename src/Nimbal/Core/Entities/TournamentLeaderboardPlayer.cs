namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One row of a season's leaderboard.</summary>
public readonly record struct TournamentLeaderboardPlayer(
    TournamentPlayer TournamentPlayer, GamePropertyValue Score, int Position)
{
    public bool Equals(TournamentLeaderboardPlayer other) => TournamentPlayer == other.TournamentPlayer;

    public override int GetHashCode() => TournamentPlayer.GetHashCode();
}
