using System.Security.Cryptography;
using System.Text;
using Microsoft.Win32;

namespace Kestrova.Engine;

/// <summary>What the engine knows about the machine that the game runs on.</summary>
public static class Device
{
    private static readonly Lock s_gate = new();
    private static Installation? s_installation;

    /// <summary>Tells this machine and player from all others, and stays the same from run to run.</summary>
    /// <remarks>A copy of the player's data on another machine has another identifier.</remarks>
    public static string UniqueIdentifier
    {
        get
        {
            lock (s_gate)
                return ThisInstallation().Identifier;
        }
    }

    /// <summary>Tells whether the next run will have the same identifier; tries again to store one that could not be stored.</summary>
    public static bool KeepIdentifier()
    {
        lock (s_gate)
            return ThisInstallation().Keep();
    }

    /// <summary>Forgets what is in memory, so that the next read comes from the files of the present data folder.</summary>
    internal static void Reload()
    {
        lock (s_gate)
            s_installation = null;
    }

    private static Installation ThisInstallation()
    {
        if (s_installation?.Folder != PlayerData.Folder)
            s_installation = new Installation(PlayerData.Folder, MachineId());
        return s_installation;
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

    /// <summary>The game as it is installed for one player: a number drawn at its first start.</summary>
    /// <remarks>Everything the player owns is signed with it, so it is kept twice, each time with a sum that shows damage.</remarks>
    private sealed class Installation
    {
        private const int IdLength = 32;

        private readonly string[] _files;
        private readonly string _id;
        private bool _isKept;
        private bool _isKeptTwice;

        public Installation(string folder, string machineId)
        {
            Folder = folder;
            _files = [Path.Combine(folder, "device"), Path.Combine(folder, "device.copy")];
            var texts = Array.ConvertAll(_files, TryRead);
            _id = texts.FirstOrDefault(IsSound)?[..IdLength]
                ?? texts.FirstOrDefault(static text => text?.Length >= IdLength)?[..IdLength]
                ?? Guid.NewGuid().ToString("N");
            _isKept = Array.Exists(texts, text => text?.StartsWith(_id, StringComparison.Ordinal) == true);
            _isKeptTwice = Array.TrueForAll(texts, text => text == Content);
            Identifier = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(machineId + _id)))[..32];
        }

        public string Folder { get; }

        public string Identifier { get; }

        private string Content => _id + Sum(_id);

        public bool Keep()
        {
            if (_isKeptTwice)
                return true;

            try
            {
                foreach (var file in _files)
                {
                    PlayerData.Replace(file, Encoding.UTF8.GetBytes(Content));
                    _isKept = true;
                }

                _isKeptTwice = true;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                EngineLog.Warning($"The device's identifier could not be stored: {exception.Message}");
            }

            return _isKept;
        }

        private static bool IsSound(string? text) => text?.Length > IdLength && text[IdLength..] == Sum(text[..IdLength]);

        private static string Sum(string id) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)))[..8];

        private static string? TryRead(string path)
        {
            try
            {
                return File.Exists(path) ? File.ReadAllText(path) : null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                return null;
            }
        }
    }
}
