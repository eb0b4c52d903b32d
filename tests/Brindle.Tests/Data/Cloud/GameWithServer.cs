/*
 * Sets up the client's database and cloud services on a headless host, with a server of its own
 * and a TroubledRoad between them. Tests call repositories and hand the tasks to Await or Until,
 * which drive the host until they are done. Dispose takes everything down and fails the test if an
 * error was logged.
 */
using Kestrova.Brindle.Server.Hosting;
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Data.Database;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Data.Cloud;

/// <summary>What lies below the screens of a running game, and a real server that only this game uses.</summary>
internal sealed class GameWithServer : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("brindle-cloud-").FullName;
    private readonly HeadlessHost _host;
    private readonly GameServer _server;

    public GameWithServer(TimeProvider? clock = null)
    {
        // Starts on a pool thread, so that this blocking wait can't hold up continuations bound to
        // the test's own context.
        _server = Task.Run(() => GameServer.Start(new()
        {
            Folder = Path.Combine(_folder, "server"),
            Patience = null,
            Clock = clock ?? TimeProvider.System,
        })).GetAwaiter().GetResult();
        // Comes before the host and the database, so that errors during their start count as well.
        EngineLog.Written += OnWritten;
        Road = new(_server.Address);
        _host = new(dataFolder: Path.Combine(_folder, "phone"));
        CommonDatabase.Create(BrindleConfig.Instance.DatabaseName, BrindleConfig.Instance.DatabaseVersion);
        ApplicationDatabase.Instance!.Prepare();
        // The game gets the road's address, not the server's; otherwise Trouble, Rewrite and Calls
        // would have no effect.
        DefaultHostProvider.Create(Road.Address);
        BrindleCloudServices.Create(DefaultHostProvider.Instance, new BrindleAuthPassportProvider());
    }

    /// <summary>What the game reported as errors.</summary>
    public List<string> Faults { get; } = [];

    public TroubledRoad Road { get; }

    public T Await<T>(Task<T> task)
    {
        _host.Until(() => task.IsCompleted);
        return task.GetAwaiter().GetResult();
    }

    public void Await(Task task)
    {
        _host.Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public void Until(Func<bool> condition) => _host.Until(condition);

    public void Dispose()
    {
        // The client stops before the server, and the folder goes when neither uses it. Faults are
        // checked last, so a failure leaves nothing behind.
        _host.Dispose();
        EngineLog.Written -= OnWritten;
        Road.Dispose();
        Task.Run(async () => await _server.DisposeAsync()).Wait();
        Directory.Delete(_folder, recursive: true);
        Assert.Empty(Faults);
    }

    private void OnWritten(LogLevel level, string line)
    {
        // Lines may be written from several threads, and a List doesn't bear that without a lock.
        lock (Faults)
        {
            if (level == LogLevel.Error)
                Faults.Add(line);
        }
    }
}
