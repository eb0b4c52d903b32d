namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_SEASONS_DURATIONS_TYPES and its columns.</summary>
public static class TournamentsSeasonsDurationsTypesScheme
{
    public const string TableName = "TOURNAMENTS_SEASONS_DURATIONS_TYPES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string MonthId = "month";
        public const string WeekId = "week";
        public const string DayId = "day";
        public const string HourId = "hour";
        public const string UnknownId = "unknown";
    }
}
