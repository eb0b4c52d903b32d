using System.Security.Cryptography;
using System.Text;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>Makes secrets and the hashes under which the cloud knows them.</summary>
internal static class Secret
{
    private const int Rounds = 210_000;

    public static string Create() => Convert.ToHexString(RandomNumberGenerator.GetBytes(32));

    /// <summary>An account id: short enough to read aloud, long enough to never meet another.</summary>
    public static string CreateId() =>
        RandomNumberGenerator.GetString("ABCDEFGHJKLMNPQRSTUVWXYZabcdefghijkmnopqrstuvwxyz23456789", 28);

    /// <summary>For random secrets only, which nobody can guess.</summary>
    public static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));

    public static string HashPassword(string password)
    {
        var salt = RandomNumberGenerator.GetBytes(16);
        return $"{Convert.ToHexString(salt)}:{Derive(password, salt)}";
    }

    public static bool IsPassword(string password, string hash)
    {
        var parts = hash.Split(':');
        var derived = Derive(password, Convert.FromHexString(parts[0]));
        return CryptographicOperations.FixedTimeEquals(Encoding.ASCII.GetBytes(derived), Encoding.ASCII.GetBytes(parts[1]));
    }

    private static string Derive(string password, byte[] salt) =>
        Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(password, salt, Rounds, HashAlgorithmName.SHA512, 32));
}
