namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>The keys of one reward map inside a list of rewards.</summary>
public static class RewardsScheme
{
    public const string RewardType = "reward_type";
    public const string CatalogItemId = "catalog_item_id";
    public const string CurrencyId = "currency_id";
    public const string Amount = "amount";
}
