namespace Kestrova.Nimbal.Core.Entities;

/// <summary>The plan after which the server makes a tournament's seasons.</summary>
public readonly record struct TournamentSchedule(
    string TournamentId,
    bool IsActive,
    long StartDate,
    TournamentPeriod PeriodType,
    TournamentSeasonDurationType SeasonDurationType,
    int SeasonAnnounceTime,
    int SeasonDuration,
    int SeasonGroupTimeOffset)
{
    public bool Equals(TournamentSchedule other) => TournamentId == other.TournamentId;

    public override int GetHashCode() => HashCode.Combine(TournamentId);
}
