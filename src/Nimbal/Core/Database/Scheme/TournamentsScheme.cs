namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table TOURNAMENTS and its columns.</summary>
public static class TournamentsScheme
{
    public const string TableName = "TOURNAMENTS";

    public const string Id = "ID";
    public const string Class = "CLASS";
    public const string Family = "FAMILY";
}
