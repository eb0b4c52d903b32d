/*
 * Gives the season table's name and columns as compile-time constants. A changed string does not
 * rename anything in database files that already exist; that takes a migration of the kind
 * SqlDatabaseManager runs.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_SEASONS and its columns.</summary>
public static class TournamentsSeasonsScheme
{
    public const string TableName = "TOURNAMENTS_SEASONS";

    public const string Id = "ID";
    public const string SeasonIndex = "SEASON_INDEX";
    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentSeasonStateId = "TOURNAMENT_SEASON_STATE_ID";
    public const string AnnounceDate = "ANNOUNCE_DATE";
    public const string StartDate = "START_DATE";
    public const string EndDate = "END_DATE";
    public const string GroupTimeOffset = "GROUP_TIME_OFFSET";
}
