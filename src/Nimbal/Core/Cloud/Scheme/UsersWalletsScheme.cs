namespace Kestrova.Nimbal.Core.Cloud.Scheme;

/// <summary>A user's balance of one currency; its id is the currency id.</summary>
public static class UsersWalletsScheme
{
    public const string CurrencyId = "currency_id";
    public const string OwnerId = "owner_id";
    public const string Balance = "balance";

    public static string GetCollectionPath(string userId) => $"{UsersScheme.GetCollectionPath()}/{userId}/wallets";
}
