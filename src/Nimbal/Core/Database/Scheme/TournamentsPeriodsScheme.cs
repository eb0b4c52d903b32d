namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_PERIODS and its columns.</summary>
public static class TournamentsPeriodsScheme
{
    public const string TableName = "TOURNAMENTS_PERIODS";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string NoneId = "none";
        public const string OnceInDayId = "once_in_a_day";
        public const string OnceInWeekId = "once_in_a_week";
        public const string OnceInMonthId = "once_in_a_month";
        public const string OnceInYearId = "once_in_a_year";
        public const string UnknownId = "unknown";
    }
}
