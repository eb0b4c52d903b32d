using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.DailyChallenges;
using Kestrova.Nimbal.Data.DailyChallenges.Local;
using Kestrova.Nimbal.Data.Inventory.Local;
using Kestrova.Nimbal.Domain.Inventory;

namespace Kestrova.Nimbal.Domain.DailyChallenges;

/// <summary>
/// Gives the player one cup for each month whose reward was taken. Counted and not added, it is the same cup when two
/// devices give it for the same month.
/// </summary>
public sealed class DcCups(
    IDcMonthsRepositorty months,
    ILocalDcUsersMonthsRewardsRepository localRewards,
    ILocalInventoryItemsRepository localItems,
    IAddInventoryItemUseCase addItem)
{
    public void Update(string userId)
    {
        var taken = localRewards.GetLocalDcUsersMonthsRewards(userId)
            .Where(LocalDcUserMonthRewardAuthenticator.IsAuthentic)
            .CountBy(reward => UnixTime.GetDateTime(reward.MonthTimestamp).Month);
        foreach (var (monthId, count) in taken)
        {
            var cup = months.GetDcMonth(monthId).RewardCatalogItem.Id;
            var missing = count - GetAmount(userId, cup);
            if (missing > 0)
                addItem.Execute(new(userId, cup, missing));
        }
    }

    private int GetAmount(string userId, string cup) =>
        localItems.GetLocalInventoryItem(userId, cup) is { } item && LocalInventoryItemAuthenticator.IsAuthentic(item)
            ? item.InventoryItem.Amount
            : 0;
}
