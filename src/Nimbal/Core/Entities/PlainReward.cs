namespace Kestrova.Nimbal.Core.Entities;

/// <summary>A reward by its ids; the id that does not apply is empty.</summary>
public readonly record struct PlainReward(RewardType RewardType, string CatalogItemId, string CurrencyId, int Amount)
{
    public PlainReward(Reward reward)
        : this(reward.RewardType, reward.CatalogItem?.Id ?? string.Empty, reward.Currency?.Id ?? string.Empty, reward.Amount)
    {
    }
}
