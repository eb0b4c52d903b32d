namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table GAMES_PROPERTIES_TYPES and its columns.</summary>
public static class GamesPropertiesTypesScheme
{
    public const string TableName = "GAMES_PROPERTIES_TYPES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string IntegerId = "integer";
        public const string BigIntegerId = "big_integer";
        public const string LongId = "long";
        public const string StringId = "string";
        public const string DoubleId = "double";
    }
}
