/*
 * Lists the columns for a user's entry into a season; JOINED_AT stands where the results table has
 * CREATED_AT, and there is no TOKEN.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PLAYERS and its columns.</summary>
public static class TournamentsPlayersScheme
{
    public const string TableName = "TOURNAMENTS_PLAYERS";

    public const string UserId = "USER_ID";
    public const string TournamentId = "TOURNAMENT_ID";
    public const string TournamentSeasonId = "TOURNAMENT_SEASON_ID";
    public const string JoinedAt = "JOINED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string IsDirty = "IS_DIRTY";
}
