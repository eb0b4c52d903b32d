namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A player's place in one season.</summary>
public readonly record struct TournamentPlayer(
    Player Player, long JoinedAt, string TournamentId, string TournamentSeasonId)
{
    public bool Equals(TournamentPlayer other) =>
        (Player, TournamentId, TournamentSeasonId) == (other.Player, other.TournamentId, other.TournamentSeasonId);

    public override int GetHashCode() => HashCode.Combine(Player, TournamentId, TournamentSeasonId);
}
