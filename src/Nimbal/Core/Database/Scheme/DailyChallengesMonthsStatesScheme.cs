namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table DAILY_CHALLENGES_MONTHS_STATES and its columns.</summary>
public static class DailyChallengesMonthsStatesScheme
{
    public const string TableName = "DAILY_CHALLENGES_MONTHS_STATES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string InProgressId = "in_progress";
        public const string CompletedId = "completed";
        public const string NoneId = "none";
    }
}
