/*
 * Builds a LocalInventoryItem from one row of the joined select in LocalInventoryItemsRepository.
 * That select has to return each column that is read here, the catalog item's path, class and
 * family included. The token is only copied; LocalInventoryItemAuthenticator is what checks it
 * against the item id and the amount.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>Reads a row of USERS_INVENTORY_ITEMS joined with its catalog item.</summary>
public sealed class LocalInventoryItemFromCursorMapper : IMapper<ICursor, LocalInventoryItem>
{
    public LocalInventoryItem Map(ICursor input) => new(
        new InventoryItem(
            input.GetString(UsersInventoryItemsScheme.UserId),
            new CatalogItem(
                input.GetString(UsersInventoryItemsScheme.CatalogItemId),
                input.GetString(CatalogItemsScheme.Path),
                input.GetString(CatalogItemsScheme.Class),
                input.GetString(CatalogItemsScheme.Family)),
            input.GetInt(UsersInventoryItemsScheme.Amount),
            input.GetLong(UsersInventoryItemsScheme.CreatedAt),
            input.GetLong(UsersInventoryItemsScheme.UpdatedAt)),
        input.GetString(UsersInventoryItemsScheme.Token),
        input.GetBool(UsersInventoryItemsScheme.IsDirty));
}
