namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_PROPERTIES_UPDATE_METHODS and its columns.</summary>
public static class GamesPropertiesUpdateMethodsScheme
{
    public const string TableName = "GAMES_PROPERTIES_UPDATE_METHODS";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string IgnoreId = "ignore";
        public const string SumId = "sum";
        public const string MaxId = "max";
        public const string MinId = "min";
        public const string LastId = "last";
    }
}
