using System.Diagnostics;
using System.Text.Json;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>The folder of this machine's server: whoever runs it holds the folder, and says there how to reach it.</summary>
public static class ServerPlace
{
    /// <summary>The same for all windows, whosever data they play with, so that they meet.</summary>
    public static string Folder => ThisGame.Setting("SERVER_DATA") is { } named
        ? Path.GetFullPath(named)
        : Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            $"{ThisGame.Name}.Server");

    private static string AddressFile => Path.Combine(Folder, "server.json");

    /// <summary>Takes the folder for this server alone.</summary>
    /// <returns>None when another server has it.</returns>
    /// <exception cref="IOException">The folder can not be written.</exception>
    /// <exception cref="UnauthorizedAccessException">The folder can not be written.</exception>
    public static IDisposable? TryEnter() => PlayerData.TryHold(Path.Combine(Folder, "in-use"));

    /// <summary>Called by the server once it listens.</summary>
    public static void Announce(int port) => PlayerData.Replace(
        AddressFile, JsonSerializer.SerializeToUtf8Bytes(new(port, Environment.ProcessId), ServerAddressJson.Default.ServerAddress));

    /// <summary>Called by the server before it ends.</summary>
    public static void Leave() => File.Delete(AddressFile);

    /// <summary>The address of the running server; none where none runs, even if one died without a word.</summary>
    public static ServerAddress? Find()
    {
        try
        {
            var address = JsonSerializer.Deserialize(File.ReadAllBytes(AddressFile), ServerAddressJson.Default.ServerAddress);
            return address is { Port: > 0 and <= ushort.MaxValue } && IsRunning(address.ProcessId) ? address : null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    private static bool IsRunning(int processId)
    {
        try
        {
            using var process = Process.GetProcessById(processId);
            return !process.HasExited;
        }
        catch (Exception exception) when (exception is ArgumentException or InvalidOperationException)
        {
            return false;
        }
    }
}
