/*
 * Measures opening the player's database, a full start of the framework and saving a game, with or
 * without 100,000 statistics of other players in the database. SetUp starts the framework on a
 * temporary folder with a local cloud, signs in and only then adds the statistics, which need game
 * IDs already in the database. Wait steps the host until asynchronous work is done. OpenDatabase
 * and Start each open a database of their own and destroy its object, so that these do not pile up
 * from run to run.
 */
using BenchmarkDotNet.Attributes;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Bench;

/// <summary>What the back-end framework costs the frame loop, for a new player and for one who has met 100,000 others' statistics.</summary>
[MemoryDiagnoser]
public class NimbalBench
{
    private static readonly string s_save = new('7', 4000);

    private string _folder = "";
    private HeadlessHost _host = null!;
    private NimbalApplication _nimbal = null!;

    [Params(0, 100_000)]
    public int OthersStatistics { get; set; }

    [GlobalSetup]
    public void SetUp()
    {
        _folder = Directory.CreateTempSubdirectory("bench-").FullName;
        _host = new HeadlessHost(dataFolder: _folder);
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, "account"));
        var module = new ApplicationModule();
        _nimbal = new NimbalApplication(module);
        Wait(_nimbal.Initialize(ConfigurationAssets.Paths));
        Wait(_nimbal.GetAuthorizationService().Authorize());
        AddStatistics(module.Database.GetDatabaseProvider().Provide());
    }

    [GlobalCleanup]
    public void CleanUp()
    {
        // The host goes first, so that what it runs no longer uses the folder when that is
        // deleted.
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Opens the player's database, checks it, and finds nothing to migrate.</summary>
    [Benchmark]
    public bool OpenDatabase()
    {
        var database = new DatabaseCoreModule(ApplicationModule.DatabasePath);
        database.GetDatabaseManagerProvider().Provide().Initialize();
        ((SqlDatabase)database.GetDatabaseProvider().Provide()).Object.Destroy();
        return database.GetDatabaseManagerProvider().Provide().IsInitialized();
    }

    /// <summary>The same with the configuration: seven assets that the database already holds.</summary>
    [Benchmark]
    public void Start()
    {
        var module = new ApplicationModule();
        Wait(new NimbalApplication(module).Initialize(ConfigurationAssets.Paths));
        ((SqlDatabase)module.Database.GetDatabaseProvider().Provide()).Object.Destroy();
    }

    [Benchmark]
    public void SaveGame() => _nimbal.GetGamesService().SaveGame("classic", "classic", s_save);

    /// <summary>
    /// One transaction spares a commit for each insert. Every user gets ten statistics: i = 25 is
    /// user 2 with the game at offset 5, and that user was stored at i = 20, ahead of the rows that
    /// name it. An offset past the last row of GAMES_PROPERTIES selects nothing and so inserts
    /// nothing.
    /// </summary>
    private void AddStatistics(IDatabase database) => database.InTransaction(() =>
    {
        for (var i = 0; i < OthersStatistics; i++)
        {
            if (i % 10 == 0)
                database.Store("INSERT INTO USERS VALUES(?, 'Name', '', 'de', 0, 0, 0, 0);", $"user-{i / 10:D32}");
            database.Store(
                """
                INSERT INTO USERS_GAMES_STATISTICS
                SELECT ?, ID, 'classic', ?, '', 0 FROM GAMES_PROPERTIES LIMIT 1 OFFSET ?;
                """,
                $"user-{i / 10:D32}", $"{i:D56}", i % 10);
        }
    });

    /// <summary>
    /// Blocking at once would stop the frames that the task may be waiting for. GetResult throws
    /// the task's own exception if it failed, so a failed start ends the benchmark.
    /// </summary>
    private void Wait(Task task)
    {
        while (!task.IsCompleted)
            _host.Step();
        task.GetAwaiter().GetResult();
    }
}
