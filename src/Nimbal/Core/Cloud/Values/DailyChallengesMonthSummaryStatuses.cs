namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>How far a user is with a month of daily challenges.</summary>
public static class DailyChallengesMonthSummaryStatuses
{
    public const string Completed = "completed";
    public const string InProgress = "in_progress";
    public const string None = "none";
}
