using Kestrova.Common.Data.Repositories;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.Zandle.Data.Mappers;
using Kestrova.Zandle.Data.Repositories;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Zandle.Tests.Presentation;

/// <summary>The whole game without a window: started like the real one, with a cloud and player data of its own.</summary>
internal sealed class RunningGame : IDisposable
{
    private readonly string _folder;
    private readonly bool _ownsFolder;
    private readonly IDisposable _signIns;
    private bool _isSignedIn;

    /// <summary>A player of that folder, as he left it, or one who has agreed to the terms and starts for the first time.</summary>
    /// <param name="season">The season that it is all year round, lest the game looks other at Christmas than in summer; none at all when it is empty.</param>
    /// <param name="device">Players of one folder who have a device each meet in its cloud.</param>
    /// <param name="prepare">Sets up player data and the device before the game starts.</param>
    public RunningGame(
        bool tutorialCompleted = true, string? folder = null, int width = 540, int height = 960, string season = "", string device = "phone", Action<RunningGame>? prepare = null)
    {
        (_folder, _ownsFolder) = (folder ?? Directory.CreateTempSubdirectory("zandle-game-").FullName, folder is null);
        NimbalApplication.Release();
        Host = new HeadlessHost(width, height, Path.Combine(_folder, device));
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, $"{device}-account"));
        AnalyticsPlatform.Device = Analytics;
        EngineLog.Written += OnWritten;
        ZandleGame.Install();
        if (!File.Exists(PlayerData.PathOf("preferences.json")))
            (Prefs.TutorialCompleted, Prefs.UserAgreementsAccepted) = (tutorialCompleted, true);
        var cloudValues = Directory.CreateDirectory(Path.Combine(_folder, "cloud")).FullName + "/remote_config.json";
        if (!File.Exists(cloudValues))
            File.WriteAllText(cloudValues, $$"""{ "seasonal_content_settings": {"data":[{"holiday_event_id":"{{season}}","enabled":true}]} }""");
        prepare?.Invoke(this);

        // Without a network it may be settled who plays before the first scene stands.
        _signIns = new NimbalAuthRepository<ZandleUser>(new ZandleNimbalUserMapper(), NimbalApplication.GetInstance())
            .OnUserChanged().Subscribe(_ => _isSignedIn = true);
        Host.Open(ApplicationScene.Endpoint);
    }

    public HeadlessHost Host { get; }

    public LocalAnalytics Analytics { get; } = new();

    public ZandlePlayerPrefsRepository Prefs { get; } = new();

    public HouseAds Ads => (HouseAds)AdPlatform.Device;

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    /// <summary>What the game reported as errors.</summary>
    public List<string> Faults { get; } = [];

    public IZandleApplication Application => IZandleApplication.Impl.Instance!;

    /// <summary>The scene on top, by name.</summary>
    public string? Top => SceneManager.Instance.GetTopNode()?.Endpoint;

    public T Scene<T>() where T : SceneController =>
        (T)SceneManager.Instance.GetHierarchyTree().Select(static node => node.Controller).First(static scene => scene is T)!;

    /// <summary>Steps until a scene of that name is on top and has come to rest.</summary>
    public RunningGame UntilOpen(string endpoint)
    {
        Host.Until(() => IsOpen(endpoint));
        return this;
    }

    /// <summary>Steps until the player is home, and has collected the gifts that may wait there.</summary>
    public RunningGame UntilHome()
    {
        Host.Until(() =>
        {
            if (IsOpen(DailyBonusDialogScene.Endpoint))
                Scene<DailyBonusDialogScene>().Presenter.OnButtonClaimRewardClick();
            if (IsOpen(HolidayEventDialogScene.Endpoint))
                Scene<HolidayEventDialogScene>().Presenter.OnButtonClaimClick();
            return IsOpen(MainMenuScene.Endpoint) && Scene<MainMenuScene>().ActivePage == MainMenuPage.Home;
        });
        return this;
    }

    /// <summary>Leaves home for the stored game, or for a new one.</summary>
    public RunningGame Play()
    {
        var save = UntilHome().Application.GetRepositoriesFactory().CreateZandleGameRepository().GetGameSave();
        ZandleNavigator.Instance.OpenGame(new(save, DailyChallengeGameProperties.None, null), null);
        return UntilOpen(GameScene.Endpoint);
    }

    /// <summary>Steps until it is settled who plays, which happens beside the first screen.</summary>
    public RunningGame UntilSignedIn()
    {
        Host.Until(() => _isSignedIn);
        return this;
    }

    public void Dispose()
    {
        Host.Dispose();
        _signIns.Dispose();
        NimbalApplication.Release();
        EngineLog.Written -= OnWritten;
        if (_ownsFolder)
            Directory.Delete(_folder, recursive: true);
    }

    private bool IsOpen(string endpoint)
    {
        // The launcher loses patience by the host's clock, but the cloud works by the real one.
        if (Top == LauncherScene.Endpoint)
            Thread.Sleep(16);
        return SceneManager.Instance.GetTopNode() is { ActiveTransaction: TransactionVariant.None } top && top.Endpoint == endpoint;
    }

    private void OnWritten(LogLevel level, string line)
    {
        lock (Faults)
        {
            if (level == LogLevel.Error)
                Faults.Add(line);
        }
    }
}
