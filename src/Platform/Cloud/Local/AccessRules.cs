namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// Who may touch which document: players read what everybody shares and write only what is theirs;
/// tournaments and their seasons are the server's.
/// </summary>
internal static class AccessRules
{
    private const string Users = "nimbal_users";
    private const string SeasonPlayers = "nimbal_tournaments_seasons_players";

    private static readonly string[] s_readOnly = ["nimbal_tournaments", "nimbal_tournaments_seasons"];

    public static bool CanRead(string collection)
    {
        var root = collection.Split('/')[0];
        return root is Users or SeasonPlayers || s_readOnly.Contains(root);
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
