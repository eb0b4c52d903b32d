using System.Globalization;

namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's result of one day's challenge; its id is the day.</summary>
public static class UsersDailyChallengesDaysResultsScheme
{
    public const string Id = "id";
    public const string OwnerId = "owner_id";
    public const string Progress = "progress";

    /// <summary>Never taken back: a device that sends an older progress late does not open a finished day again.</summary>
    public const string IsCompleted = "is_completed";

    public const string Day = "day";
    public const string Game = "game";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/daily_challenges_results";

    public static string GetDocumentId(DateTime day) =>
        string.Create(CultureInfo.InvariantCulture, $"{day.Year}-{day.Month}-{day.Day}");

    public static string GetGameSaveProperty(string propertyId) => $"{Game}.{propertyId}";
}
