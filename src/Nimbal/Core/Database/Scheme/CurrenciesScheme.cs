namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table CURRENCIES and its columns.</summary>
public static class CurrenciesScheme
{
    public const string TableName = "CURRENCIES";

    public const string Id = "ID";
    public const string StartAmount = "START_AMOUNT";
    public const string Token = "TOKEN";
}
