using System.Globalization;

namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's summary of one month of daily challenges; its id is the month.</summary>
public static class UsersDailyChallengesSummariesScheme
{
    public const string Id = "id";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";
    public const string Month = "month";
    public const string OwnerId = "owner_id";
    public const string RewardTaken = "reward_taken";
    public const string Status = "status";
    /// <summary>Stored under the key of another time stamp: documents in the cloud already use it.</summary>
    public const string TotalDays = "last_logged_at";
    public const string DaysInProgress = "days_in_progress";
    public const string DaysCompleted = "days_completed";
    public const string Year = "year";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/daily_challenges_summary";

    public static string GetDocumentId(DateTime month) =>
        string.Create(CultureInfo.InvariantCulture, $"{month.Year}-{month.Month}");
}
