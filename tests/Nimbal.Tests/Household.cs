using Kestrova.Engine;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Tests;

/// <summary>Several devices that share one cloud. The player has one of them in hand at a time.</summary>
internal sealed class Household : IDisposable
{
    private readonly string _folder;
    private readonly bool _ownsFolder;
    private readonly TimeProvider? _cloudTime;
    private HeadlessHost? _host;
    private string _device = "phone";

    /// <summary>A new household, or the one whose data the folder holds.</summary>
    public Household(string? folder = null, TimeProvider? cloudTime = null)
    {
        _cloudTime = cloudTime;
        (_folder, _ownsFolder) = (folder ?? Directory.CreateTempSubdirectory("household-").FullName, folder is null);
        EngineLog.Written += OnWritten;
    }

    public INimbalApplication Game { get; private set; } = null!;

    public IDatabase Database { get; private set; } = null!;

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    /// <summary>What was logged since the game started last.</summary>
    public List<string> Log { get; } = [];

    public string DataFolder => Path.Combine(_folder, _device);

    public string DatabaseFile => Path.Combine(DataFolder, "NimbalSqlDatabase.bytes");

    public string UserId => Game.GetAuthorizationService().GetClientUserId();

    public User User => Wait(Game.GetUsersService().GetMyUserProfile(DataSource.Local))!.Value.User;

    /// <summary>A household whose player has started the game on the phone.</summary>
    public static Household Playing(string? folder = null, bool isOffline = false, TimeProvider? cloudTime = null)
    {
        var home = new Household(folder, cloudTime);
        home.Play("phone", isOffline);
        return home;
    }

    /// <summary>Starts the game on a device, with what it holds from before; the game on the last device ends.</summary>
    public INimbalApplication Play(string device, bool isOffline = false)
    {
        End();
        _device = device;
        Start(isOffline);
        return Game;
    }

    /// <summary>Ends the game and starts it again on the same device, whose data may be changed in between.</summary>
    public Household Restart(Action? meanwhile = null)
    {
        End();
        meanwhile?.Invoke();
        Start(isOffline: false);
        return this;
    }

    /// <summary>Goes on with the player's records on another computer.</summary>
    public void MoveTo(string device)
    {
        End();
        var target = Path.Combine(_folder, device);
        Directory.CreateDirectory(target);
        File.Copy(DatabaseFile, Path.Combine(target, Path.GetFileName(DatabaseFile)));
        Directory.Move(DataFolder + "-account", target + "-account");
        Play(device);
    }

    public void SignInWithGoogle(IdentityAnswer who)
    {
        AnswerSignIn(who);
        Wait(Game.GetAuthorizationService().SignInWithGoogle("web-client"));
        Settle();
    }

    /// <summary>What the player answers when a sign-in provider asks who they are; on a device that knows them, they tap their name.</summary>
    public void AnswerSignIn(IdentityAnswer who) => CloudPlatform.Device.IdentityDialog = new AnsweringDialog
    {
        Answer = question => who is EnterIdentity entered && question.Known.FirstOrDefault(known => known.Email == entered.Email) is { } known
            ? new RememberedIdentity(known.Id)
            : who,
    };

    public long Lightbulbs(DataSource source = DataSource.Local) =>
        Wait(Game.GetWalletsService().GetWallets(source)).Single(wallet => wallet.CurrencyId == "lightbulbs").Balance;

    public object Statistic(string gameId, string propertyId, DataSource source = DataSource.Local) =>
        Wait(Game.GetUsersService().GetMyUserProfile(source))!.Value.UserGameStatistics
            .Single(item => item.GameId == gameId && item.GamePropertyValue.GamePropertyId == propertyId)
            .GamePropertyValue.PropertyValue.Value;

    /// <summary>Reports a finished game.</summary>
    public void FinishGame(int score)
    {
        Game.GetGamesService().SaveGameStatistics(
            "classic", [new("total_games", new PropertyValue(1)), new("max_score", new PropertyValue(score))]);
        Settle();
    }

    public void AddLightbulbs(long delta)
    {
        Game.GetWalletsService().EditBalance("lightbulbs", delta);
        Settle();
    }

    /// <summary>Changes the device's database behind the game's back.</summary>
    public void ChangeByHand(params IReadOnlyList<string> statements)
    {
        using var connection = OpenDatabase();
        foreach (var statement in statements)
            connection.Execute(statement);
    }

    public int Count(string table)
    {
        using var connection = OpenDatabase();
        using var rows = connection.Query($"SELECT COUNT(*) AS N FROM {table};");
        rows.MoveNext();
        return rows.GetInt("N");
    }

    /// <summary>Ends the game in the middle of whatever it does: what it still sends or writes while it ends does not count.</summary>
    public void Kill()
    {
        Cloud.IsOffline = true;
        string[] folders = [DataFolder, DataFolder + "-account"];
        var files = folders.Where(Directory.Exists).SelectMany(Directory.GetFiles).Where(file => !file.EndsWith(".new", StringComparison.Ordinal))
            .ToDictionary(file => file, File.ReadAllBytes);
        _host!.Dispose();
        _host = null;
        foreach (var file in folders.Where(Directory.Exists).SelectMany(Directory.GetFiles))
            File.Delete(file);
        foreach (var (file, content) in files)
            File.WriteAllBytes(file, content);
    }

    /// <summary>What there would be if the game were killed during that moment: before each of its writes, and after the last.</summary>
    /// <returns>A folder for each, from which a household goes on.</returns>
    public IReadOnlyList<string> CopyAtEveryWrite(Action moment)
    {
        var database = (SqlDatabase)Database;
        database.DebugTrace = true;
        database.Prepare();
        Preferences.Save();
        List<string> copies = [];
        EngineLog.Written += CopyBeforeWrite;
        moment();
        EngineLog.Written -= CopyBeforeWrite;
        Copy();
        return copies;

        void CopyBeforeWrite(LogLevel level, string line)
        {
            if (line.Contains("Executing: ", StringComparison.Ordinal) && !line.Contains("Executing: SELECT", StringComparison.Ordinal))
                Copy();
        }

        void Copy()
        {
            var copy = $"{_folder}-killed-{copies.Count}";
            foreach (var file in Directory.GetFiles(_folder, "*", SearchOption.AllDirectories).Where(file => !file.EndsWith("-shm", StringComparison.Ordinal)))
            {
                var target = Path.Combine(copy, Path.GetRelativePath(_folder, file));
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                File.Copy(file, target);
            }

            copies.Add(copy);
        }
    }

    public void Pass(int frames)
    {
        for (; frames > 0; frames--)
            _host!.Step();
    }

    public void Until(Func<bool> condition, float maxSeconds = 30) => _host!.Until(condition, maxSeconds);

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Wait(Task task)
    {
        _host!.Until(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    /// <summary>Lets the pushes end that nobody waits for.</summary>
    public Household Settle()
    {
        // What follows an answer asks the next question in the same frame, or in the one after it.
        var quietFrames = 0;
        _host!.Until(() => (quietFrames = CloudCalls.AreRunning ? 0 : quietFrames + 1) > 3);
        return this;
    }

    /// <summary>The way to the cloud is back, and what waited for it has been sent.</summary>
    public void GoOnline()
    {
        Cloud.IsOffline = false;
        Thread.Sleep(300);
        Settle();
    }

    public void Dispose()
    {
        End();
        EngineLog.Written -= OnWritten;
        if (_ownsFolder)
            Directory.Delete(_folder, recursive: true);
    }

    private void Start(bool isOffline)
    {
        Log.Clear();
        _host = new HeadlessHost(dataFolder: DataFolder);
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), DataFolder + "-account", _cloudTime);
        Cloud.IsOffline = isOffline;
        var module = new ApplicationModule();
        Game = new NimbalApplication(module);
        Database = module.Database.GetDatabaseProvider().Provide();
        Wait(Game.Initialize(ConfigurationAssets.Paths));
        Wait(Game.GetAuthorizationService().Authorize());
        Settle();
    }

    private void End()
    {
        if (_host is null)
            return;
        Settle();
        _host.Dispose();
        _host = null;
    }

    private SQLiteConnection OpenDatabase()
    {
        var connection = new SQLiteConnection(DatabaseFile, isTraceEnabled: false);
        connection.Open();
        return connection;
    }

    private void OnWritten(LogLevel level, string line)
    {
        lock (Log)
            Log.Add(line);
    }
}
