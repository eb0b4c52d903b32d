/*
 * Names the fields of a season's player entries and builds their document ids and statistic paths.
 */
namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A player of a tournament season, as the other players see them.</summary>
public static class TournamentsSeasonsPlayersScheme
{
    public const string UserId = "user_id";
    public const string TournamentId = "tournament_id";
    public const string SeasonId = "season_id";
    public const string Name = "name";
    public const string Avatar = "avatar";
    public const string Country = "country";
    public const string GameStatistics = "game_statistics";
    public const string IsDeleted = "is_deleted";
    public const string JoinedAt = "joined_at";
    public const string UpdatedAt = "updated_at";

    public static string GetCollectionPath() => "nimbal_tournaments_seasons_players";

    /// <summary>
    /// The season comes first in the id though second in the arguments: user "u7" in season "s3"
    /// gives "s3-u7".
    /// </summary>
    public static string GetDocumentId(string userId, string seasonId) => $"{seasonId}-{userId}";

    /// <summary>
    /// The dots mean nested maps in a query path; a draft's SetValue with a single string would
    /// store them as part of one key.
    /// </summary>
    public static string GetGameStatisticsProperty(string gameType, string propertyId) =>
        $"{GameStatistics}.{gameType}.{propertyId}";
}
