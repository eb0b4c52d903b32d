/*
 * Lists the columns that time a tournament's seasons: how often one starts, from which date and
 * for how long.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_SCHEDULES and its columns.</summary>
public static class TournamentsSchedulesScheme
{
    public const string TableName = "TOURNAMENTS_SCHEDULES";

    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentPeriodId = "TOURNAMENT_PERIOD_ID";
    public const string StartDate = "START_DATE";
    /// <summary>
    /// Gives the unit in which SEASON_DURATION counts: 2 with the unit week is two weeks.
    /// </summary>
    public const string TournamentSeasonDurationTypeId = "TOURNAMENT_SEASON_DURATION_TYPE_ID";
    public const string SeasonDuration = "SEASON_DURATION";
    public const string SeasonAnnounceTime = "SEASON_ANNOUNCE_TIME";
    public const string SeasonGroupTimeOffset = "SEASON_GROUP_TIME_OFFSET";
    public const string IsActive = "IS_ACTIVE";
}
