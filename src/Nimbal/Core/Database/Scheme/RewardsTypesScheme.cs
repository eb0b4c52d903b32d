namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table REWARDS_TYPES and its columns.</summary>
public static class RewardsTypesScheme
{
    public const string TableName = "REWARDS_TYPES";

    public const string Id = "ID";

    /// <summary>The rows that every database holds.</summary>
    public static class Ids
    {
        public const string CatalogItemId = "catalog_item";
        public const string CurrencyId = "currency";
        public const string UnknownId = "unknown";
    }
}
