/*
 * Reads and adds to a player's items. For this device's player, reads come from the local
 * repository, after a push and a pull when remote data is wanted; for another player they come
 * straight from the cloud. An addition goes through the add use case first and is then pushed in
 * the background.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Inventory.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Inventory;

namespace Kestrova.Nimbal.Features.Inventory;

/// <summary>What a player owns; without a user id, this device's player.</summary>
public sealed class InventoryService(
    IClientGateway clientGateway,
    ILocalInventoryItemsRepository localInventoryItemsRepository,
    IPullInventoryUseCase pullInventoryUseCase,
    IPushInventoryUseCase pushInventoryUseCase,
    IAddInventoryItemUseCase addInventoryItemUseCase,
    IGetRemoteInventoryUseCase getRemoteInventoryUseCase) : IInventoryService
{
    public async Task<IReadOnlyList<InventoryItem>> GetPlayerInventoryItems(DataSource dataSource, string? userId = null)
    {
        var ownerId = GetOwnerId(userId);
        if (ownerId != clientGateway.GetUserId())
            return dataSource == DataSource.Remote ? await getRemoteInventoryUseCase.Execute(new UserIdArgument(ownerId)) : [];

        if (dataSource == DataSource.Remote)
        {
            // The push is awaited before the pull, so local additions are sent before the cloud's
            // state is fetched. If either throws, the local read below is skipped and the caller
            // gets the exception.
            await pushInventoryUseCase.Execute(new UserIdArgument(ownerId));
            await pullInventoryUseCase.Execute(new UserIdArgument(ownerId));
        }

        return [.. localInventoryItemsRepository.GetLocalInventoryItems(ownerId).Select(row => row.InventoryItem)];
    }

    public void AddItemToPlayerInventory(string catalogItemId, int amount, string? userId = null)
    {
        var ownerId = GetOwnerId(userId);
        addInventoryItemUseCase.Execute(new AddInventoryItemUseCaseArgs(ownerId, catalogItemId, amount));
        // Not awaited: the method returns before the push has ended.
        pushInventoryUseCase.Execute(new UserIdArgument(ownerId)).Forget();
    }

    private string GetOwnerId(string? userId) => string.IsNullOrEmpty(userId) ? clientGateway.GetUserId() : userId;
}
