/*
 * Turns a cloud document into a RemoteInventoryItem. The second arguments are fallbacks, so a
 * missing amount counts as 1 and a missing time as 0. The dirty flag is asked of the document
 * itself, not read from a field.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;

namespace Kestrova.Nimbal.Data.Inventory.Remote;

/// <summary>Reads an amount of an item from its document.</summary>
public sealed class RemoteInventoryItemFromDocumentMapper : IMapper<IDocument, RemoteInventoryItem>
{
    public RemoteInventoryItem Map(IDocument input) => new(
        input.GetValue(UsersInventoryScheme.OwnerId, string.Empty),
        input.GetValue(UsersInventoryScheme.CatalogItemId, string.Empty),
        input.GetValue(UsersInventoryScheme.Amount, 1),
        input.GetTimestamp(UsersInventoryScheme.CreatedAt, 0),
        input.GetTimestamp(UsersInventoryScheme.UpdatedAt, 0),
        input.IsDirty());
}
