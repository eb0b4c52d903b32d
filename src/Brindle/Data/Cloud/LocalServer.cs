using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Cloud;

/// <summary>Leads every request for <see cref="Host"/> to this machine's server, and starts one where none runs.</summary>
/// <remarks>The name stays the same whatever port a server has, so that a player stays signed in when it was started anew.</remarks>
public static class LocalServer
{
    public const string Host = "brindle.localhost";

    private const string ProgramName = "Brindle.Server";

    /// <summary>How long a server that could not start is left alone.</summary>
    private static readonly TimeSpan s_rest = TimeSpan.FromSeconds(30);

    private static readonly TimeSpan s_glance = TimeSpan.FromMilliseconds(30);

    /// <summary>What another server needs to end, or to begin.</summary>
    private static readonly TimeSpan s_courtesy = TimeSpan.FromMilliseconds(500);

    /// <summary>No server takes this long. One that runs but can't be reached would be looked for until the game ends.</summary>
    private static readonly TimeSpan s_patience = TimeSpan.FromSeconds(30);

    private static readonly SemaphoreSlim s_starting = new(1, 1);

    private static long? s_failedAt;

    /// <summary>The server's program. It comes in a folder beside the game.</summary>
    public static string Program { get; set; } = Path.Combine(
        AppContext.BaseDirectory, "server", OperatingSystem.IsWindows() ? $"{ProgramName}.exe" : ProgramName);

    /// <returns>None for the address of another server.</returns>
    /// <exception cref="HttpRequestException">There is no server, and none can be started.</exception>
    public static async ValueTask<Stream?> Connect(DnsEndPoint address, CancellationToken token)
    {
        if (address.Host != Host)
            return null;
        if (await TryReach(token) is { } stream)
            return stream;

        await s_starting.WaitAsync(token);
        try
        {
            using var limit = CancellationTokenSource.CreateLinkedTokenSource(token);
            limit.CancelAfter(s_patience);
            return await StartAndReach(limit.Token);
        }
        finally
        {
            s_starting.Release();
        }
    }

    private static async Task<Stream> StartAndReach(CancellationToken token)
    {
        Process? server = null;
        try
        {
            while (true)
            {
                if (await TryReach(token) is { } stream)
                    return stream;

                server ??= Start();
                if (server.HasExited)
                {
                    if (server.ExitCode != 0)
                        throw Failure($"The server ended at once, with code {server.ExitCode}");

                    // It found another one in its place.
                    server.Dispose();
                    server = null;
                    await Task.Delay(s_courtesy, token);
                }

                await Task.Delay(s_glance, token);
            }
        }
        finally
        {
            server?.Dispose();
        }
    }

    private static async Task<Stream?> TryReach(CancellationToken token)
    {
        if (ServerPlace.Find() is not { } server)
            return null;

        var socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        try
        {
            await socket.ConnectAsync(IPAddress.Loopback, server.Port, token);
            return new NetworkStream(socket, ownsSocket: true);
        }
        catch (SocketException)
        {
            socket.Dispose();
            return null;
        }
        catch
        {
            socket.Dispose();
            throw;
        }
    }

    private static Process Start()
    {
        if (s_failedAt is { } failedAt && Stopwatch.GetElapsedTime(failedAt) < s_rest)
            throw new HttpRequestException("The server could not be started a moment ago");
        if (!File.Exists(Program))
            throw new HttpRequestException("This installation has no server");

        try
        {
            var server = Process.Start(new ProcessStartInfo(Program)
            {
                WorkingDirectory = Path.GetDirectoryName(Program),
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;

            // It outlives this window, so it must not hold on to anything that waits for the window's last word.
            server.StandardInput.Close();
            server.StandardOutput.Close();
            server.StandardError.Close();
            return server;
        }
        catch (Exception exception) when (exception is System.ComponentModel.Win32Exception or IOException)
        {
            throw Failure(exception.Message);
        }
    }

    private static HttpRequestException Failure(string message)
    {
        s_failedAt = Stopwatch.GetTimestamp();
        EngineLog.Warning($"The tile game's server does not start: {message}");
        return new HttpRequestException(message);
    }
}
