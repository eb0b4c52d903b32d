/*
 * Runs the real application headlessly on one device, against a local cloud kept in the same
 * folder, so that tests can drive it and look at its data. The constructor and Restart both go
 * through Start, which replaces the host, the cloud and the application together. Nothing proceeds
 * unless the host steps its frames, so asynchronous work has to be awaited through Wait or Settle.
 * The cloud device is shared static state: the game started last owns it.
 */
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Nimbal.Tests;

/// <summary>A running game with the framework started and the player signed in.</summary>
internal sealed class NimbalGame : IDisposable
{
    private readonly string _folder;
    private readonly bool _ownsFolder;
    private readonly TimeProvider? _cloudTime;
    private HeadlessHost _host = null!;

    /// <summary>A new player, or the one whose data the folder holds.</summary>
    public NimbalGame(string? folder = null, bool offline = false, TimeProvider? cloudTime = null)
    {
        _cloudTime = cloudTime;
        (_folder, _ownsFolder) = (folder ?? Directory.CreateTempSubdirectory("nimbal-").FullName, folder is null);
        // Subscribed before Start, so that the lines of the first start-up are logged too.
        EngineLog.Written += OnWritten;
        Start(offline);
    }

    public INimbalApplication Nimbal { get; private set; } = null!;

    public IDatabase Database { get; private set; } = null!;

    public List<string> Log { get; } = [];

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    public string DataFolder => Path.Combine(_folder, "phone");

    public string DatabaseFile => Path.Combine(DataFolder, "NimbalSqlDatabase.bytes");

    public long Lightbulbs => Wait(Nimbal.GetWalletsService().GetWallets(DataSource.Local)).Single().Balance;

    /// <summary>Ends the game and starts it again with the same data, changed in between if wanted.</summary>
    public NimbalGame Restart(Action? meanwhile = null, bool offline = false)
    {
        // Work in flight is not settled first, unlike in Dispose. The host is gone before the
        // callback runs, so the callback can change the files on disk.
        _host.Dispose();
        meanwhile?.Invoke();
        Start(offline);
        return this;
    }

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Wait(Task task)
    {
        _host.Until(() => task.IsCompleted);
        // Rethrows the task's own exception, where Result would wrap it in an AggregateException.
        task.GetAwaiter().GetResult();
    }

    /// <summary>Lets what was started without waiting for it come to its end.</summary>
    public NimbalGame Settle()
    {
        // Game frames alone are not enough for work on other threads, so 20 more steps follow with
        // 5 ms of real time before each, at least 100 ms together.
        _host.Run(0.5f);
        for (var i = 0; i < 20; i++)
        {
            Thread.Sleep(5);
            _host.Step();
        }

        return this;
    }

    public void Dispose()
    {
        Settle();
        _host.Dispose();
        EngineLog.Written -= OnWritten;
        if (_ownsFolder)
            Delete(_folder);
    }

    /// <summary>The cloud may still be writing its last file.</summary>
    public static void Delete(string folder)
    {
        for (var tries = 0; ; tries++)
        {
            try
            {
                Directory.Delete(folder, recursive: true);
                return;
            }
            catch (IOException) when (tries < 100)
            {
                Thread.Sleep(10);
            }
        }
    }

    private void Start(bool offline)
    {
        Log.Clear();
        _host = new HeadlessHost(dataFolder: DataFolder);
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, "account"), _cloudTime);
        // Set after the new device is in place, because Cloud reads from it, and before
        // Initialize, so that an offline start is offline from its first call.
        Cloud.IsOffline = offline;
        var module = new ApplicationModule();
        Nimbal = new NimbalApplication(module);
        Database = module.Database.GetDatabaseProvider().Provide();
        Wait(Nimbal.Initialize(ConfigurationAssets.Paths));
        Wait(Nimbal.GetAuthorizationService().Authorize());
    }

    private void OnWritten(LogLevel level, string line)
    {
        lock (Log)
            Log.Add(line);
    }
}
