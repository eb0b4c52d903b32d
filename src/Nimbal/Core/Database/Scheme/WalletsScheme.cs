namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table WALLETS and its columns.</summary>
public static class WalletsScheme
{
    public const string TableName = "WALLETS";

    public const string UserId = "USER_ID";
    public const string CurrencyId = "CURRENCY_ID";
    public const string Balance = "BALANCE";
    public const string Token = "TOKEN";
    public const string IsDirty = "IS_DIRTY";
}
