using Kestrova.Engine;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Tests.Accounts;

/// <summary>Several devices that share one cloud. The player has one of them in hand at a time.</summary>
internal sealed class Household : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("household-").FullName;
    private HeadlessHost? _host;

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    /// <summary>Starts the game on a device, with what it holds from before; the game on the last device ends.</summary>
    public INimbalApplication Play(string device, bool isOffline = false)
    {
        End();
        var data = Path.Combine(_folder, device);
        _host = new HeadlessHost(dataFolder: data);
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(data, "session"));
        Cloud.IsOffline = isOffline;
        Game = new NimbalApplication(new ApplicationModule());
        Wait(Game.Initialize(ConfigurationAssets.Paths));
        Wait(Game.GetAuthorizationService().Authorize());
        Settle();
        return Game;
    }

    public INimbalApplication Game { get; private set; } = null!;

    public string UserId => Game.GetAuthorizationService().GetClientUserId();

    public User User => Wait(Game.GetUsersService().GetMyUserProfile(DataSource.Local))!.Value.User;

    public void SignInWithGoogle(IdentityAnswer who)
    {
        AnswerSignIn(who);
        Wait(Game.GetAuthorizationService().SignInWithGoogle("web-client"));
        Settle();
    }

    /// <summary>What the player answers when a sign-in provider asks who they are.</summary>
    public void AnswerSignIn(IdentityAnswer who) =>
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog { Answer = _ => who };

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

    /// <summary>Lets the pushes end that nobody waits for: the line to the cloud has been quiet for a while.</summary>
    public void Settle()
    {
        var calls = -1;
        while (calls != Cloud.Calls)
        {
            calls = Cloud.Calls;
            var quietSince = Environment.TickCount64;
            _host!.Until(() => Environment.TickCount64 - quietSince > 30);
        }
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
        Directory.Delete(_folder, recursive: true);
    }

    private void End()
    {
        if (_host is null)
            return;

        Settle();
        _host.Dispose();
    }

    private static SQLiteConnection OpenDatabase()
    {
        var connection = new SQLiteConnection(PlayerData.PathOf("NimbalSqlDatabase.bytes"), isTraceEnabled: false);
        connection.Open();
        return connection;
    }
}
