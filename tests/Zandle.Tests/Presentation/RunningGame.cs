using Kestrova.Common.Data.Repositories;
using Kestrova.Engine;
using Kestrova.Nimbal;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;
using Kestrova.Tests;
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

/// <summary>The whole puzzle, without a window.</summary>
internal sealed class RunningGame : WindowlessGame<RunningGame>
{
    private readonly IDisposable _signIns;
    private bool _isSignedIn;

    /// <summary>A player of that folder, as he left it, or one who has agreed to the terms and starts for the first time.</summary>
    /// <param name="season">The season that it is all year round, lest the game looks other at Christmas than in summer; none at all when it is empty.</param>
    /// <param name="device">Players of one folder who have a device each meet in its cloud.</param>
    /// <param name="prepare">Sets up player data and the device before the game starts.</param>
    public RunningGame(
        bool tutorialCompleted = true, string? folder = null, int width = 540, int height = 960, string season = "", string device = "phone", Action<RunningGame>? prepare = null)
        : base(LauncherScene.Endpoint, folder, width, height, device)
    {
        NimbalApplication.Release();
        ZandleGame.Install();
        if (!File.Exists(PlayerData.PathOf("preferences.json")))
            (Prefs.TutorialCompleted, Prefs.UserAgreementsAccepted) = (tutorialCompleted, true);
        var cloudValues = Directory.CreateDirectory(Path.Combine(Folder, "cloud")).FullName + "/remote_config.json";
        if (!File.Exists(cloudValues))
            File.WriteAllText(cloudValues, $$"""{ "seasonal_content_settings": {"data":[{"holiday_event_id":"{{season}}","enabled":true}]} }""");
        prepare?.Invoke(this);

        // Without a network it may be settled who plays before the first scene stands.
        _signIns = new NimbalAuthRepository<ZandleUser>(new ZandleNimbalUserMapper(), NimbalApplication.GetInstance())
            .OnUserChanged().Subscribe(_ => _isSignedIn = true);
        Host.Open(ApplicationScene.Endpoint);
    }

    public ZandlePlayerPrefsRepository Prefs { get; } = new();

    public CloudConditions Cloud => CloudPlatform.Device.Conditions;

    public IZandleApplication Application => IZandleApplication.Impl.Instance!;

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

    protected override void Release()
    {
        _signIns.Dispose();
        NimbalApplication.Release();
    }
}
