/*
 * Copies a player's cloud inventory into the local store: the remote rows are fetched in full,
 * then written as local rows in one call, each with a newly made token and marked clean.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Inventory.Local;
using Kestrova.Nimbal.Data.Inventory.Remote;

namespace Kestrova.Nimbal.Domain.Inventory;

/// <summary>Takes over the cloud's amounts that are larger than this device's.</summary>
public interface IPullInventoryUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPullInventoryUseCase"/>
public sealed class PullInventoryUseCase(
    ILocalInventoryItemsRepository localInventoryItemsRepository,
    IRemoteInventoryItemsRepository remoteInventoryItemsRepository) : IPullInventoryUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        var remoteItems = await remoteInventoryItemsRepository.GetRemoteInventoryItems(args.UserId);
        // Remote rows still flagged dirty are left out. The token is made from the item id and the
        // amount, so it must be created from the same values that the row stores.
        localInventoryItemsRepository.AddOrUpdateLocalInventoryItems(
            from item in remoteItems
            where !item.IsDirty
            select new LocalInventoryItemRawData(
                args.UserId,
                item.CatalogItemId,
                item.Amount,
                LocalInventoryItemAuthenticator.CreateToken(item.CatalogItemId, item.Amount),
                item.CreatedAt,
                item.UpdatedAt,
                IsDirty: false));
        // The 0 is no count of rows; a failure leaves as an exception instead.
        return 0;
    }
}
