/*
 * Turns won rewards into new cloud totals and writes them together with the results they belong
 * to. Execute first pushes this device's results, inventory and wallets, then reads the cloud's
 * wallets and items, adds the rewards to them and hands everything to a single Grant call. Only
 * after that does TakeOver pull the new state back to this device. A failure before or in Grant
 * reaches the caller, whereas one in TakeOver is only logged.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Inventory.Remote;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Data.Wallets.Remote;
using Kestrova.Nimbal.Domain.Inventory;
using Kestrova.Nimbal.Domain.Wallets;

namespace Kestrova.Nimbal.Domain.Tournaments;

/// <summary>The results that are dealt with, and what they won.</summary>
public readonly record struct GrantTournamentRewardsUseCaseArgs(
    string UserId, IReadOnlyList<TournamentPlayerResult> Results, IReadOnlyList<TournamentPlayerReward> Rewards);

/// <summary>Pays out rewards, once for all devices of a player.</summary>
public interface IGrantTournamentRewardsUseCase : IAsyncCommand<int, GrantTournamentRewardsUseCaseArgs>;

/// <inheritdoc cref="IGrantTournamentRewardsUseCase"/>
/// <remarks>
/// The cloud gets all of it in one write, and this device takes it over from there. So it does not matter which device
/// is first, or where it fails: a result that is dealt with has been paid.
/// </remarks>
public sealed class GrantTournamentRewardsUseCase(
    IPushTournamentPlayerResultsUseCase pushResults,
    IPushInventoryUseCase pushInventory,
    IPushUserWalletsUseCase pushWallets,
    IRemoteInventoryItemsRepository remoteItems,
    IRemoteWalletsRepository remoteWallets,
    IRemoteTournamentsGrantsRepository remoteGrants,
    IPullTournamentPlayerResultsUseCase pullResults,
    IPullTournamentPlayerRewardsUseCase pullRewards,
    IPullInventoryUseCase pullInventory,
    IPullUserWalletsUseCase pullWallets)
    : IGrantTournamentRewardsUseCase
{
    public async Task<int> Execute(GrantTournamentRewardsUseCaseArgs args)
    {
        var user = new UserIdArgument(args.UserId);
        // The totals below are computed from what the cloud holds, so changes still waiting on
        // this device must arrive there first or they would be missing from the sums. The pushes
        // run in turn and the first failure, false or a negative number, skips the rest and stops
        // the grant.
        if (!await pushResults.Execute(new(args.UserId, InvalidateCreatedAt: false))
            || await pushInventory.Execute(user) < 0
            || await pushWallets.Execute(user) < 0)
        {
            throw new InvalidOperationException("What the player owns could not be brought to the cloud!");
        }

        var rewards = args.Rewards.Select(reward => reward.Reward).ToList();
        // Wallets and items are passed as finished totals, not as increments. They are read and
        // summed while the arguments are evaluated, so an error there means that Grant is never
        // called.
        await remoteGrants.Grant(new(
            args.Results,
            [.. args.Rewards.GroupBy(reward => reward.GetGroupId()).Select(CreateGroup)],
            AddCurrencies(await remoteWallets.GetRemoteWallets(args.UserId), rewards),
            AddItems(args.UserId, await remoteItems.GetRemoteInventoryItems(args.UserId), rewards)));
        await TakeOver(user);
        return 0;
    }

    private static PlainTournamentPlayerRewards CreateGroup(IGrouping<TournamentPlayerRewardGroupId, TournamentPlayerReward> rewards)
    {
        // All rewards of a group share this key, so it supplies the document's fields. GroupBy
        // yields no empty groups, which makes First safe to call for the time of receipt.
        var (userId, tournamentId, seasonId, gameId, gamePropertyId, place) = rewards.Key;
        return new(
            userId, tournamentId, seasonId, gameId, gamePropertyId, place,
            [.. rewards.Select(reward => new PlainReward(reward.Reward))], rewards.First().ReceivedAt);
    }

    /// <summary>
    /// Returns only the wallets that gain something, one per currency: a balance of 100 with
    /// rewards of 20 and 30 becomes 150. Amounts are widened to long before they are summed. A
    /// currency without a wallet in the cloud makes First throw, which ends the grant before the
    /// write.
    /// </summary>
    private static List<RemoteWallet> AddCurrencies(IReadOnlyList<RemoteWallet> wallets, IReadOnlyList<Reward> rewards) =>
    [
        .. from reward in rewards
           where reward.Currency is not null
           group (long)reward.Amount by reward.Currency!.Value.Id into amounts
           let remote = wallets.First(remote => remote.Wallet.CurrencyId == amounts.Key)
           select remote with { Wallet = remote.Wallet with { Balance = remote.Wallet.Balance + amounts.Sum() } },
    ];

    /// <summary>
    /// Returns one item per rewarded catalog item. One the player doesn't own yet starts from a new
    /// entry with amount 0, so rewards of 2 and 3 give 5, and 9 if 4 were owned.
    /// </summary>
    private static List<RemoteInventoryItem> AddItems(
        string userId, IReadOnlyList<RemoteInventoryItem> items, IReadOnlyList<Reward> rewards)
    {
        var now = UnixTime.GetUnixTimestamp();
        return
        [
            .. from reward in rewards
               where reward.CatalogItem is not null
               group reward.Amount by reward.CatalogItem!.Value.Id into amounts
               let owned = items.Where(item => item.CatalogItemId == amounts.Key)
                   .DefaultIfEmpty(new(userId, amounts.Key, Amount: 0, now, now, IsDirty: false))
                   .First()
               select owned with { Amount = owned.Amount + amounts.Sum() },
        ];
    }

    /// <summary>What fails here comes with the next pull.</summary>
    private async Task TakeOver(UserIdArgument user)
    {
        // The grant is already written at this point. Throwing would tell the caller that it had
        // failed, so errors are logged instead.
        try
        {
            // The pulls run one after another, and a failure skips those that follow. Results and
            // rewards get tokens because they belong to this device's player.
            await pullResults.Execute(new(user.UserId, EncryptWithToken: true));
            await pullRewards.Execute(new(user.UserId, EncryptWithToken: true));
            await pullInventory.Execute(user);
            await pullWallets.Execute(user);
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning(exception);
        }
    }
}
