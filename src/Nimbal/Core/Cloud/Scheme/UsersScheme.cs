/*
 * Names the fields of a user document and the root collection under which the per-user schemes
 * build their paths.
 */
namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>The document of one user; its id is the user id.</summary>
public static class UsersScheme
{
    public const string Id = "id";
    public const string Name = "name";
    public const string Avatar = "avatar";
    public const string Country = "country";
    public const string IsDeleted = "is_deleted";
    public const string GameStatistics = "game_statistics";
    public const string GameStatisticsArchive = "game_statistics_archive";
    public const string LastLoggedAt = "last_logged_at";
    public const string ActiveDeviceId = "active_device_id";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";

    /// <summary>
    /// Changing this name also moves the collections nested under a user, such as wallets and
    /// inventory.
    /// </summary>
    public static string GetCollectionPath() => "nimbal_users";

    /// <summary>
    /// The flag picks only the first part: "chess" and "wins" give "game_statistics.chess.wins", or
    /// "game_statistics_archive.chess.wins" when archive is true.
    /// </summary>
    public static string GetGameStatisticsProperty(string gameType, string propertyId, bool archive) =>
        $"{(archive ? GameStatisticsArchive : GameStatistics)}.{gameType}.{propertyId}";
}
