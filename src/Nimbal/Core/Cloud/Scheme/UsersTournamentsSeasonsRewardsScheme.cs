/*
 * Names the fields of a season reward and builds the user's collection path and the document id.
 */
namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>What a user won in one ranking of a tournament season.</summary>
public static class UsersTournamentsSeasonsRewardsScheme
{
    public const string OwnerId = "owner_id";
    public const string TournamentId = "tournament_id";
    public const string SeasonId = "season_id";
    public const string GameId = "game_id";
    public const string GamePropertyId = "game_property_id";
    public const string Place = "place";
    public const string Rewards = "rewards";
    public const string ReceivedAt = "received_at";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/tournaments_seasons_rewards";

    /// <summary>
    /// Season "s3", game "g1" and property "p2" give "s3-g1-p2", so the same ranking leads to the
    /// same document within a user's collection.
    /// </summary>
    public static string GetDocumentId(string seasonId, string gameId, string gamePropertyId) =>
        $"{seasonId}-{gameId}-{gamePropertyId}";
}
