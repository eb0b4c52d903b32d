/*
 * Sends a player's changed inventory rows to the cloud. Execute gives the queue a push that first
 * looks for dirty, authentic rows; if there are some, it pulls the cloud's amounts, reads the rows
 * again, sends them and has them confirmed locally. Without such rows it only logs, and nothing is
 * pulled.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Inventory.Local;
using Kestrova.Nimbal.Data.Inventory.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Inventory;

/// <summary>Sends the amounts that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushInventoryUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushInventoryUseCase"/>
public sealed class PushInventoryUseCase(
    ILocalInventoryItemsRepository localInventoryItemsRepository,
    IRemoteInventoryItemsRepository remoteInventoryItemsRepository,
    IPullInventoryUseCase pullInventoryUseCase) : IPushInventoryUseCase
{
    /// <summary>
    /// Belongs to this object, so pushes take turns only among callers that share it.
    /// </summary>
    private readonly PushQueue _queue = new();

    /// <summary>
    /// The args double as the queue's key, so a failed push is not set up for repetition twice for
    /// equal args. Rows are read inside the push, so a repetition sends what is current then.
    /// </summary>
    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => localInventoryItemsRepository.GetDirtyLocalInventoryItems(args.UserId)
            .Where(LocalInventoryItemAuthenticator.IsAuthentic),
        rows => remoteInventoryItemsRepository.AddOrUpdateRemoteInventoryItems(
            args.UserId, rows.Select(row => CreateRemoteItem(args.UserId, row.InventoryItem))),
        localInventoryItemsRepository.ConfirmPushedLocalInventoryItems,
        () => NBLog.LogMessage("Nothing to push: all users inventory items are clean!"),
        exception => NBLog.LogPublicWarning($"Push users inventory items error: {exception}"),
        pull: () => pullInventoryUseCase.Execute(args)));

    private static RemoteInventoryItem CreateRemoteItem(string userId, InventoryItem item) =>
        new(userId, item.CatalogItem.Id, item.Amount, item.CreatedAt, item.UpdatedAt, IsDirty: true);
}
