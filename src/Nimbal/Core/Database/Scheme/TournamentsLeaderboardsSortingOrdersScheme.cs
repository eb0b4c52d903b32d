namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS_LEADERBOARDS_SORTING_ORDERS and its columns.</summary>
public static class TournamentsLeaderboardsSortingOrdersScheme
{
    public const string TableName = "TOURNAMENTS_LEADERBOARDS_SORTING_ORDERS";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string AscId = "asc";
        public const string DescId = "desc";
    }
}
