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
    IAddInventoryItemUseCase addInventoryItemUseCase) : IInventoryService
{
    private readonly IClientGateway _clientGateway = clientGateway;
    private readonly ILocalInventoryItemsRepository _localInventoryItemsRepository = localInventoryItemsRepository;
    private readonly IPullInventoryUseCase _pullInventoryUseCase = pullInventoryUseCase;
    private readonly IPushInventoryUseCase _pushInventoryUseCase = pushInventoryUseCase;
    private readonly IAddInventoryItemUseCase _addInventoryItemUseCase = addInventoryItemUseCase;

    public async Task<IReadOnlyList<InventoryItem>> GetPlayerInventoryItems(DataSource dataSource, string? userId = null)
    {
        var ownerId = GetOwnerId(userId);
        if (dataSource == DataSource.Remote)
        {
            await _pushInventoryUseCase.Execute(new UserIdArgument(ownerId));
            await _pullInventoryUseCase.Execute(new UserIdArgument(ownerId));
        }

        return [.. _localInventoryItemsRepository.GetLocalInventoryItems(ownerId).Select(row => row.InventoryItem)];
    }

    public void AddItemToPlayerInventory(string catalogItemId, int amount, string? userId = null)
    {
        var ownerId = GetOwnerId(userId);
        _addInventoryItemUseCase.Execute(new AddInventoryItemUseCaseArgs(ownerId, catalogItemId, amount));
        _ = _pushInventoryUseCase.Execute(new UserIdArgument(ownerId));
    }

    private string GetOwnerId(string? userId) => string.IsNullOrEmpty(userId) ? _clientGateway.GetUserId() : userId;
}
