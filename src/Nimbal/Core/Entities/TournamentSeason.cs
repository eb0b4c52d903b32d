namespace Kestrova.Nimbal.Core.Entities;

/// <summary>One run of a tournament; players who join within the group time offset play against each other.</summary>
public readonly record struct TournamentSeason(
    string Id,
    int Index,
    string TournamentId,
    TournamentSeasonState State,
    int GroupTimeOffset,
    long AnnounceDate,
    long StartDate,
    long EndDate)
{
    public bool Equals(TournamentSeason other) => Id == other.Id;

    public override int GetHashCode() => HashCode.Combine(Id);
}
