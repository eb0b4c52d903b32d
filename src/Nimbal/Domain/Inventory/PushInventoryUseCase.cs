using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Inventory.Local;
using Kestrova.Nimbal.Data.Inventory.Remote;

namespace Kestrova.Nimbal.Domain.Inventory;

/// <summary>Sends the amounts that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushInventoryUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushInventoryUseCase"/>
/// <remarks>An item stays marked until the cloud has its amount, so the next push makes up for one that broke off.</remarks>
public sealed class PushInventoryUseCase(
    ILocalInventoryItemsRepository localInventoryItemsRepository,
    IRemoteInventoryItemsRepository remoteInventoryItemsRepository) : IPushInventoryUseCase
{
    private readonly ILocalInventoryItemsRepository _localInventoryItemsRepository = localInventoryItemsRepository;
    private readonly IRemoteInventoryItemsRepository _remoteInventoryItemsRepository = remoteInventoryItemsRepository;

    public async Task<int> Execute(UserIdArgument args)
    {
        try
        {
            var rows = _localInventoryItemsRepository.GetDirtyLocalInventoryItems(args.UserId)
                .Where(LocalInventoryItemAuthenticator.IsAuthentic)
                .ToList();
            if (rows.Count == 0)
            {
                NBLog.LogMessage("Nothing to push: all users inventory items are clean!");
                return 0;
            }

            await _remoteInventoryItemsRepository.AddOrUpdateRemoteInventoryItems(
                args.UserId, rows.Select(row => CreateRemoteItem(args.UserId, row.InventoryItem)));
            _localInventoryItemsRepository.ConfirmPushedLocalInventoryItems(rows);
            return 0;
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Push users inventory items error: {exception}");
            return -1;
        }
    }

    private static RemoteInventoryItem CreateRemoteItem(string userId, InventoryItem item) =>
        new(userId, item.CatalogItem.Id, item.Amount, item.CreatedAt, item.UpdatedAt, IsDirty: true);
}
