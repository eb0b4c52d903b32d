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
    private readonly ICloudStorage _cloudStorage = cloudStorage;
    private readonly IMapper<IDocument, RemoteInventoryItem> _mapper = mapper;
    private readonly ICommand<IDocumentDraft, FillOutRemoteInventoryDocumentDraftCommandArgs> _fillOutItem = fillOutItem;

    public async Task AddOrUpdateRemoteInventoryItems(string userId, IEnumerable<RemoteInventoryItem> items)
    {
        var path = UsersInventoryScheme.GetCollectionPath(userId);
        await _cloudStorage.WriteDocuments([.. items.Select(item =>
            _fillOutItem.Execute(new(_cloudStorage.CreateDocumentDraft(path, item.CatalogItemId), item)))]);
    }

    public async Task<IReadOnlyList<RemoteInventoryItem>> GetRemoteInventoryItems(string userId)
    {
        var documents = await _cloudStorage.CreateQuery(UsersInventoryScheme.GetCollectionPath(userId)).Execute();
        return [.. documents.Select(_mapper.Map)];
    }
}
