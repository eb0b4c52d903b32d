namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// Who may touch which document: players read what everybody shares and what others show of themselves, and write only what is theirs;
/// tournaments and their seasons are the server's.
/// </summary>
internal static class AccessRules
{
    private const string Users = "nimbal_users";
    private const string Awards = "inventory";
    private const string SeasonPlayers = "nimbal_tournaments_seasons_players";

    private static readonly string[] s_readOnly = ["nimbal_tournaments", "nimbal_tournaments_seasons"];

    /// <summary>Others see a player's profile and awards, the latter until the account is deleted. All else is the player's own.</summary>
    public static bool CanRead(string accountId, string collection, Func<string, StoredAccount?> findAccount)
    {
        var path = collection.Split('/');
        if (path is not [Users, var owner, var part, ..])
            return path[0] is Users or SeasonPlayers || s_readOnly.Contains(path[0]);
        return owner == accountId || findAccount(owner) is not { } account || (part == Awards && !account.IsDeleted);
    }

    /// <summary>Documents of players who have no account, such as those added to a test season, are open to everybody.</summary>
    public static bool CanWrite(string accountId, string collection, string id, Func<string, bool> isAccount)
    {
        var path = collection.Split('/');
        var owner = path[0] switch
        {
            Users => path.Length == 1 ? id : path[1],
            SeasonPlayers when path.Length == 1 => id[(id.LastIndexOf('-') + 1)..],
            _ => null,
        };
        return owner is not null && (owner == accountId || !isAccount(owner));
    }
}
