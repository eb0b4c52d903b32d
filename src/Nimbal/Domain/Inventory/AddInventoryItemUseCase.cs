/*
 * Raises the amount a player owns of a catalog item and stores it as a freshly signed, dirty row.
 * The new amount is the stored one plus the given one, where a missing row or one with a bad
 * signature counts as zero. DcCups relies on this when it hands out missing cups, and reads
 * amounts by the same rule.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Time;
using Kestrova.Nimbal.Data.Catalog;
using Kestrova.Nimbal.Data.Inventory.Local;

namespace Kestrova.Nimbal.Domain.Inventory;

/// <summary>Who gets how many of which item.</summary>
public readonly record struct AddInventoryItemUseCaseArgs(string UserId, string CatalogItemId, int Amount);

/// <summary>Adds to what a player owns of an item.</summary>
public interface IAddInventoryItemUseCase : ICommand<bool, AddInventoryItemUseCaseArgs>;

/// <inheritdoc cref="IAddInventoryItemUseCase"/>
public sealed class AddInventoryItemUseCase(
    ICatalogItemsRepository catalogItemsRepository,
    ILocalInventoryItemsRepository localInventoryItemsRepository) : IAddInventoryItemUseCase
{
    public bool Execute(AddInventoryItemUseCaseArgs args)
    {
        var (userId, catalogItemId, amount) = args;
        // An unknown item throws before anything is written; the result is never false.
        if (!catalogItemsRepository.Contains(catalogItemId))
            throw new InvalidOperationException($"There are no catalog item with id '{catalogItemId}'");

        // With 2 stored and 3 added this gives 5; if the stored row fails its check, it gives 3.
        var newAmount = GetTrustedAmount(userId, catalogItemId) + amount;
        // The token is made from the new amount, so it has to be created after the addition, or
        // the row would fail its check at the next read.
        var token = LocalInventoryItemAuthenticator.CreateToken(catalogItemId, newAmount);
        var now = UnixTime.GetUnixTimestamp();
        localInventoryItemsRepository.AddOrUpdateLocalInventoryItems(
            [new LocalInventoryItemRawData(userId, catalogItemId, newAmount, token, now, now, IsDirty: true)]);
        return true;
    }

    private int GetTrustedAmount(string userId, string catalogItemId) =>
        localInventoryItemsRepository.GetLocalInventoryItem(userId, catalogItemId) is { } item
        && LocalInventoryItemAuthenticator.IsAuthentic(item)
            ? item.InventoryItem.Amount
            : 0;
}
