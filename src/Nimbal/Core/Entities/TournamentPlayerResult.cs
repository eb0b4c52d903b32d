namespace Kestrova.Nimbal.Core.Entities;

/// <summary>How far the rewards of one player's season have been dealt with.</summary>
public readonly record struct TournamentPlayerResult(
    string UserId,
    string TournamentId,
    string TournamentSeasonId,
    TournamentPlayerResultState State,
    long CreatedAt,
    long UpdatedAt)
{
    public bool Equals(TournamentPlayerResult other) =>
        (UserId, TournamentId, TournamentSeasonId) == (other.UserId, other.TournamentId, other.TournamentSeasonId);

    public override int GetHashCode() => HashCode.Combine(UserId, TournamentId, TournamentSeasonId);
}
