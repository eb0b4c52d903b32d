using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Kestrova.Engine;

namespace Kestrova.Nimbal.Core;

/// <summary>Makes record ids, and the tokens by which a row that was edited or copied from another device is found.</summary>
public static class Identifier
{
    public static string CreateId() => Guid.NewGuid().ToString("D");

    /// <param name="source">The row's signed fields; its text form is what gets signed.</param>
    public static string CreateToken<T>(T source) where T : notnull => CreateToken(Device.UniqueIdentifier, source);

    public static bool IsTokenValid<T>(string? token, T source) where T : notnull =>
        !string.IsNullOrEmpty(token) && token == CreateToken(source);

    internal static string CreateToken<T>(string? deviceId, T source) where T : notnull
    {
        var text = $"{deviceId}-{GetSecret(deviceId)}-{source}";
        return Convert.ToHexString(SHA256.HashData(Encoding.ASCII.GetBytes(text)));
    }

    private static string GetSecret(string? deviceId)
    {
        var secret = string.IsNullOrEmpty(deviceId)
            ? NimbalSettings.FallbackDeviceSecret
            : deviceId[^1] * NimbalSettings.DeviceSecretMultiplier;
        return secret.ToString(CultureInfo.InvariantCulture);
    }
}
