namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's amount of one catalog item; its id is the catalog item id.</summary>
public static class UsersInventoryScheme
{
    public const string OwnerId = "owner_id";
    public const string CatalogItemId = "catalog_item_id";
    public const string Amount = "amount";
    public const string CreatedAt = "created_at";
    public const string UpdatedAt = "updated_at";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/inventory";
}
