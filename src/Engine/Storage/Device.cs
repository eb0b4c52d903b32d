using System.Security.Cryptography;
using System.Text;
using Microsoft.Win32;

namespace Kestrova.Engine;

/// <summary>What the engine knows about the machine that the game runs on.</summary>
public static class Device
{
    private static readonly Lock s_gate = new();
    private static (string Folder, string Identifier)? s_identifier;

    /// <summary>Tells this machine and player from all others, and stays the same from run to run.</summary>
    /// <remarks>A copy of the player's data on another machine has another identifier.</remarks>
    public static string UniqueIdentifier
    {
        get
        {
            lock (s_gate)
            {
                if (s_identifier is not { } known || known.Folder != PlayerData.Folder)
                    s_identifier = known = (PlayerData.Folder, Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(MachineId() + InstallationId())))[..32]);
                return known.Identifier;
            }
        }
    }

    private static string InstallationId()
    {
        var path = PlayerData.PathOf("device");
        try
        {
            if (File.Exists(path) && File.ReadAllText(path) is { Length: 32 } stored)
                return stored;
            var made = Guid.NewGuid().ToString("N");
            PlayerData.Replace(path, Encoding.UTF8.GetBytes(made));
            return made;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            EngineLog.Warning($"The device's identifier could not be stored: {exception.Message}");
            return string.Empty;
        }
    }

    private static string MachineId()
    {
        try
        {
            if (OperatingSystem.IsWindows())
                return Registry.GetValue(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Cryptography", "MachineGuid", null) as string ?? string.Empty;
            return File.Exists("/etc/machine-id") ? File.ReadAllText("/etc/machine-id").Trim() : string.Empty;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or System.Security.SecurityException)
        {
            return string.Empty;
        }
    }
}
