namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table META and its columns.</summary>
public static class MetaScheme
{
    public const string TableName = "META";

    public const string DbVersion = "DB_VERSION";
}
