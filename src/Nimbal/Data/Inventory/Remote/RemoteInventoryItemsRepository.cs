/*
 * Keeps each user's inventory as a collection with one document per catalog item. Writing turns
 * the items into drafts through the command and sends them in one call; reading fetches the
 * collection and maps its documents.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Inventory.Remote;

/// <summary>Reads and writes the documents of a user's inventory.</summary>
public sealed class RemoteInventoryItemsRepository(
    ICloudStorage cloudStorage,
    IMapper<IDocument, RemoteInventoryItem> mapper,
    ICommand<IDocumentDraft, FillOutRemoteInventoryDocumentDraftCommandArgs> fillOutItem) : IRemoteInventoryItemsRepository
{
    public async Task AddOrUpdateRemoteInventoryItems(string userId, IEnumerable<RemoteInventoryItem> items)
    {
        var path = UsersInventoryScheme.GetCollectionPath(userId);
        // The catalog item id names the document, so a later push of the same item goes to the
        // same one. The path comes from userId but the owner field from the item, so pass only
        // items of that user.
        await cloudStorage.WriteDocuments([.. items.Select(item =>
            fillOutItem.Execute(new(cloudStorage.CreateDocumentDraft(path, item.CatalogItemId), item)))]);
    }

    public async Task<IReadOnlyList<RemoteInventoryItem>> GetRemoteInventoryItems(string userId)
    {
        var documents = await cloudStorage.CreateQuery(UsersInventoryScheme.GetCollectionPath(userId)).Execute();
        return [.. documents.Select(mapper.Map)];
    }
}
