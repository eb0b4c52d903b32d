using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using Kestrova.Brindle.Server.Calls;

namespace Kestrova.Brindle.Server.Accounts;

/// <summary>What proves who asks. Only hashes are kept: whoever reads the data can not sign in with it.</summary>
internal static class Tokens
{
    private const int Bytes = 32;
    private const int MostOfAPlayer = 10;

    private static readonly TimeSpan s_life = TimeSpan.FromDays(30);

    public static string Issue(Call call, string player)
    {
        var token = Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(Bytes));
        call.Tables.Change("INSERT INTO tokens (hash, player, expires_at) VALUES (?, ?, ?)", Hash(token), player, call.Now + (long)s_life.TotalSeconds);
        call.Tables.Change("DELETE FROM tokens WHERE player = ?1 AND expires_at <= ?2", player, call.Now);
        call.Tables.Change(
            "DELETE FROM tokens WHERE hash IN (SELECT hash FROM tokens WHERE player = ? ORDER BY expires_at DESC LIMIT -1 OFFSET ?)", player, MostOfAPlayer);
        return token;
    }

    /// <exception cref="Refusal">The token is unknown, or too old.</exception>
    public static string FindPlayer(Call call, string token) =>
        call.Tables.First(row => row.GetString("player"), "SELECT player FROM tokens WHERE hash = ? AND expires_at > ?", Hash(token), call.Now)
        ?? throw Refusal.NotSignedIn();

    /// <summary>Long random texts need no salt.</summary>
    public static byte[] Hash(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
