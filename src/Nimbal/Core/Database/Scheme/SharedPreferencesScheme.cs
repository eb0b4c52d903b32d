namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table SHARED_PREFERENCES and its columns.</summary>
public static class SharedPreferencesScheme
{
    public const string TableName = "SHARED_PREFERENCES";

    public const string Key = "ITEM_KEY";
    public const string Value = "ITEM_VALUE";
}
