namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES and its columns.</summary>
public static class GamesScheme
{
    public const string TableName = "GAMES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string SummaryId = "summary";
    }
}
