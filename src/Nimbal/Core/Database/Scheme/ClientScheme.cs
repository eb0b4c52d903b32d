namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table CLIENT and its columns.</summary>
public static class ClientScheme
{
    public const string TableName = "CLIENT";

    public const string UserId = "USER_ID";
    public const string OneRowConstraint = "ONE_ROW_CONSTRAINT";
}
