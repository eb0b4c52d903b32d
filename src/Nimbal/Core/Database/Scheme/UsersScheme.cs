/*
 * Collects the user table's SQL names as constants. A user's key is ID here but USER_ID in tables
 * such as WALLETS, so a join has to name two different columns.
 */
namespace Kestrova.Nimbal.Core.Database.Scheme;

/// <summary>Names of the table USERS and its columns.</summary>
public static class UsersScheme
{
    public const string TableName = "USERS";

    public const string Id = "ID";
    public const string Name = "NAME";
    public const string Avatar = "AVATAR";
    public const string Country = "COUNTRY";
    public const string CreatedAt = "CREATED_AT";
    public const string UpdatedAt = "UPDATED_AT";
    public const string RelevanceTimestamp = "RELEVANCE_TIMESTAMP";
    public const string IsDirty = "IS_DIRTY";
}
