using System.Globalization;
using Kestrova.Engine;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.Tests.Accounts;

/// <summary>Several devices that share one cloud. One at a time is in the player's hands.</summary>
internal sealed class Household : IDisposable
{
    public const string DatabasePath = "Test/Database";

    private readonly string _folder = Directory.CreateTempSubdirectory("household-").FullName;
    private readonly CultureInfo _culture = CultureInfo.CurrentCulture;
    private readonly HeadlessHost _host;

    public Household()
    {
        _host = new HeadlessHost(dataFolder: _folder);
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("de-CH");
        Resources.Register(DatabasePath, () => new DatabaseAsset("Players", []));
        Resources.Register("Test/names", () => "Otter;Owl\n");
        Resources.Register("Test/prefixes", () => "Calm");
        Resources.Register("Test/avatars", () => "Avatars/owl");
    }

    /// <summary>What the game configures: its games, statistics and the things to win.</summary>
    public static IReadOnlyList<string> Configuration { get; } =
    [
        "INSERT OR IGNORE INTO GAMES VALUES('classic');",
        """
        INSERT OR IGNORE INTO GAMES_PROPERTIES VALUES
            ('total_games', 'integer', 'sum'), ('max_score', 'long', 'max'), ('note', 'string', 'ignore');
        """,
        "INSERT OR IGNORE INTO CATALOG_ITEMS VALUES('cup', 'trophy', 'journey', 'Awards/cup'), ('plate', 'trophy', 'journey', 'Awards/plate');",
        "INSERT OR IGNORE INTO CATALOG_ITEMS_LOCALIZATIONS VALUES('cup', 'en', 'Cup', 'Won'), ('cup', 'de', 'Pokal', 'Gewonnen'), ('plate', 'de', 'Teller', 'Gewonnen');",
    ];

    public Player Player { get; private set; } = null!;

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    /// <summary>Starts the game on a device, which it goes on with after a restart.</summary>
    public Player Play(string device, bool isOffline = false)
    {
        PlayerData.Folder = Path.Combine(_folder, device);
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, device, "session"));
        Cloud.IsOffline = isOffline;
        Player = new Player();
        Wait(Player.Authorization.Authorize());
        Settle();
        return Player;
    }

    public Player SignInWithGoogle(IdentityAnswer who)
    {
        AnswerSignIn(who);
        Wait(Player.Authorization.SignInWithGoogle("web-client"));
        Settle();
        return Player;
    }

    /// <summary>What the player answers when a sign-in provider asks who they are.</summary>
    public void AnswerSignIn(IdentityAnswer who) =>
        CloudPlatform.Device.IdentityDialog = new AnsweringDialog { Answer = _ => who };

    public long Balance(DataSource source = DataSource.Local) => Assert.Single(Wait(Player.Wallets.GetWallets(source))).Balance;

    public object Statistic(string gameId, string propertyId, DataSource source = DataSource.Local) =>
        Wait(Player.Users.GetMyUserProfile(source))!.Value.UserGameStatistics
            .Single(item => item.GameId == gameId && item.GamePropertyValue.GamePropertyId == propertyId)
            .GamePropertyValue.PropertyValue.Value;

    /// <summary>Reports a finished game.</summary>
    public void FinishGame(long score)
    {
        Player.Games.SaveGameStatistics(
            "classic", [new("total_games", new PropertyValue(1)), new("max_score", new PropertyValue(score))]);
        Settle();
    }

    public void EditBalance(long delta)
    {
        Player.Wallets.EditBalance("lightbulbs", delta);
        Settle();
    }

    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.Result;
    }

    public void Wait(Task task)
    {
        _host.Until(() => task.IsCompleted);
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
            _host.Until(() => Environment.TickCount64 - quietSince > 30);
        }
    }

    public void Dispose()
    {
        Settle();
        CultureInfo.CurrentCulture = _culture;
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }
}
