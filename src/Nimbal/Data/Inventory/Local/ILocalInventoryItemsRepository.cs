namespace Kestrova.Nimbal.Data.Inventory.Local;

/// <summary>The signed inventories of this device. Only items that are described in English are listed.</summary>
public interface ILocalInventoryItemsRepository
{
    /// <summary>Adds the rows; one that exists changes only when its amount grows.</summary>
    void AddOrUpdateLocalInventoryItems(IEnumerable<LocalInventoryItemRawData> rows);

    void SetLocalInventoryItemsDirty(string userId, bool isDirty);

    IReadOnlyList<LocalInventoryItem> GetLocalInventoryItems(string userId);

    IReadOnlyList<LocalInventoryItem> GetDirtyLocalInventoryItems(string userId);

    LocalInventoryItem? GetLocalInventoryItem(string userId, string catalogItemId);

    /// <summary>The stored amount, or 0.</summary>
    int GetLocalInventoryItemsCount(string userId, string catalogItemId);

    /// <summary>Clears the dirty flag of the rows that still hold what was pushed.</summary>
    void ConfirmPushedLocalInventoryItems(IEnumerable<LocalInventoryItem> items);
}
