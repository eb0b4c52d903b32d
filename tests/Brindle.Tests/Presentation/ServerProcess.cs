using System.Diagnostics;
using System.Net;
using Kestrova.Common.Data.Cloud;
using Kestrova.SQLite;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>Lets the game start a real server, with a folder of its own.</summary>
internal sealed class ServerProcess : IDisposable
{
    private const string FolderSetting = "BRINDLE_SERVER_DATA";

    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-server-").FullName;
    private readonly string _program = LocalServer.Program;
    private readonly string? _folderBefore = Environment.GetEnvironmentVariable(FolderSetting);

    public ServerProcess()
    {
        Environment.SetEnvironmentVariable(FolderSetting, _folder);
        LocalServer.Program = Path.Combine(AppContext.BaseDirectory, Path.GetFileName(_program));
    }

    /// <summary>Has it run before the game asks: on a busy machine its start may outlast the game's patience, which then goes on alone.</summary>
    public ServerProcess Started()
    {
        const int attempts = 5;
        for (var attempt = 1; ServerPlace.Find() is null; attempt++)
        {
            try
            {
                Task.Run(static async () => (await LocalServer.Connect(new DnsEndPoint(LocalServer.Host, 80), CancellationToken.None))?.Dispose()).GetAwaiter().GetResult();
            }
            catch (OperationCanceledException) when (attempt < attempts)
            {
                // It is still on its way.
            }
        }

        return this;
    }

    /// <summary>Ends it without a word, as a crash would.</summary>
    public static void Kill()
    {
        if (ServerPlace.Find() is not { } address)
            return;

        using var server = Process.GetProcessById(address.ProcessId);
        server.Kill();
        server.WaitForExit();
    }

    /// <summary>Ends it, and lets the next one find that the games were paid for long ago: tests play faster than anybody could.</summary>
    public void KillForAnHour()
    {
        Kill();
        using var data = new SQLiteConnection(Path.Combine(_folder, "Brindle.db"), isTraceEnabled: false);
        data.Open();
        data.Execute("UPDATE games SET paid_at = paid_at - 3600");
    }

    public void Dispose()
    {
        Kill();
        LocalServer.Program = _program;
        Environment.SetEnvironmentVariable(FolderSetting, _folderBefore);
        Directory.Delete(_folder, recursive: true);
    }
}
