using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Catalog;
using Kestrova.Nimbal.Data.Inventory.Remote;

namespace Kestrova.Nimbal.Domain.Inventory;

/// <summary>Reads what somebody else owns. Nothing of it is kept on this device.</summary>
public interface IGetRemoteInventoryUseCase : IAsyncCommand<IReadOnlyList<InventoryItem>, UserIdArgument>;

/// <inheritdoc cref="IGetRemoteInventoryUseCase"/>
/// <remarks>Items that this version of the catalog does not know are left out.</remarks>
public sealed class GetRemoteInventoryUseCase(
    ICatalogItemsRepository catalogItemsRepository,
    IRemoteInventoryItemsRepository remoteInventoryItemsRepository) : IGetRemoteInventoryUseCase
{
    public async Task<IReadOnlyList<InventoryItem>> Execute(UserIdArgument args)
    {
        var remoteItems = await remoteInventoryItemsRepository.GetRemoteInventoryItems(args.UserId);
        var catalog = catalogItemsRepository.GetCatalogItems().DistinctBy(item => item.Id);
        return
        [
            .. from remote in remoteItems
            join item in catalog on remote.CatalogItemId equals item.Id
            select new InventoryItem(args.UserId, item, remote.Amount, remote.CreatedAt, remote.UpdatedAt),
        ];
    }
}
