namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A statistic by which a tournament ranks its players.</summary>
public readonly record struct TournamentLeaderboard(
    string TournamentId, string GameId, string GamePropertyId, SortingOrder SortingOrder, int Size)
{
    public bool Equals(TournamentLeaderboard other) =>
        (TournamentId, GameId, GamePropertyId) == (other.TournamentId, other.GameId, other.GamePropertyId);

    public override int GetHashCode() => HashCode.Combine(TournamentId, GameId, GamePropertyId);
}
