/*
 * Keeps one schedule for each tournament in the local database: a write replaces what was stored,
 * and a read gives it back, or null when there is none.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Data.Tournaments.Local;

/// <summary>The schedules as last heard from the cloud.</summary>
public interface ITournamentsSchedulesRepository
{
    void AddOrUpdateTournamentSchedule(TournamentSchedule tournamentSchedule);

    TournamentSchedule? GetTournamentSchedule(string tournamentId);
}

/// <inheritdoc cref="ITournamentsSchedulesRepository"/>
public sealed class TournamentsSchedulesRepository(IDatabase database) : ITournamentsSchedulesRepository
{
    private static readonly Mapper<ICursor, TournamentSchedule> s_schedule = new(TournamentRows.ReadSchedule);

    /// <summary>
    /// REPLACE removes a conflicting row before it inserts, which leaves one schedule as long as
    /// TOURNAMENT_ID is the key. A new column must be added to the statement too, because one left
    /// out would get its default instead of keeping its old value. The arguments go by position,
    /// with the duration before the announce time.
    /// </summary>
    public void AddOrUpdateTournamentSchedule(TournamentSchedule tournamentSchedule) => database.Store(
        """
        REPLACE INTO TOURNAMENTS_SCHEDULES(
            TOURNAMENT_ID, TOURNAMENT_PERIOD_ID, START_DATE, TOURNAMENT_SEASON_DURATION_TYPE_ID,
            SEASON_DURATION, SEASON_ANNOUNCE_TIME, SEASON_GROUP_TIME_OFFSET, IS_ACTIVE)
        VALUES(?, ?, ?, ?, ?, ?, ?, ?);
        """,
        tournamentSchedule.TournamentId,
        TournamentEntryTexts.Periods.GetText(tournamentSchedule.PeriodType),
        tournamentSchedule.StartDate,
        TournamentEntryTexts.SeasonDurationTypes.GetText(tournamentSchedule.SeasonDurationType),
        tournamentSchedule.SeasonDuration,
        tournamentSchedule.SeasonAnnounceTime,
        tournamentSchedule.SeasonGroupTimeOffset,
        tournamentSchedule.IsActive);

    /// <summary>
    /// Relies on there being one row for a tournament, as the pattern matches a list of exactly
    /// one.
    /// </summary>
    public TournamentSchedule? GetTournamentSchedule(string tournamentId) =>
        database.Fetch("SELECT * FROM TOURNAMENTS_SCHEDULES WHERE TOURNAMENT_ID = ?;", s_schedule, tournamentId)
            is [var schedule]
            ? schedule
            : null;
}
