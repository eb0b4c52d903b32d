namespace Kestrova.Nimbal.Core.Cloud.Values;

/// <summary>What a reward consists of.</summary>
public static class RewardTypes
{
    public const string Currency = "currency";
    public const string CatalogItem = "catalog_item";
}
