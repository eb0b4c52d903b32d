/*
 * Fills a document draft from an inventory item and returns that same draft, so
 * RemoteInventoryItemsRepository can collect the results straight into its write. The item's dirty
 * flag is left out, as it only tells whether the server has confirmed the item.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Inventory.Remote;

/// <summary>What to write of an inventory.</summary>
public readonly record struct FillOutRemoteInventoryDocumentDraftCommandArgs(
    IDocumentDraft DocumentDraft, RemoteInventoryItem RemoteInventoryItem);

/// <summary>Writes an amount of an item into the draft of its document.</summary>
public sealed class FillOutRemoteInventoryDocumentDraftCommand
    : ICommand<IDocumentDraft, FillOutRemoteInventoryDocumentDraftCommandArgs>
{
    public IDocumentDraft Execute(FillOutRemoteInventoryDocumentDraftCommandArgs args)
    {
        var (draft, item) = args;
        draft.SetValue(UsersInventoryScheme.OwnerId, item.UserId);
        draft.SetValue(UsersInventoryScheme.CatalogItemId, item.CatalogItemId);
        draft.SetValue(UsersInventoryScheme.Amount, item.Amount);
        draft.SetValue(UsersInventoryScheme.CreatedAt, FirebaseCloudTime.ToCloudTimestamp(item.CreatedAt));
        // The server's time goes in here; the item's own UpdatedAt is not sent.
        draft.SetValue(UsersInventoryScheme.UpdatedAt, FirebaseCloudTime.ServerTimestamp);
        return draft;
    }
}
