using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Scenes;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Core;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;
using Kestrova.Core.Utils;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Navigation;

/// <summary>
/// Knows every screen and dialog by name. Screens are remembered for the way back; results and dialogs are not.
/// </summary>
public sealed class ZandleNavigator : ApplicationNavigator, IZandleNavigator
{
    private const string GameEndpoint = "Game";
    private const string SettingsEndpoint = "Settings";
    private const string WakeUpPlacement = "interstitial_wake_up";

    private static readonly PerGame<ZandleNavigator> s_instance = new(static () => new());

    private ZandleNavigator()
    {
    }

    public static IZandleNavigator Instance => s_instance.Value;

    public IApplicationNavigator BaseNavigator => this;

    public void OnApplicationResume()
    {
        if (Manager.GetTopNode()?.Endpoint != SettingsEndpoint && CanShowInterstitial(WakeUpPlacement))
            new InterstitialVideoAd(WakeUpPlacement).Show(new InterstitialAdViewer(static _ => { }, []));
    }

    public void OpenAppTrackingFlow() => OpenScene("AppTrackingFlow", null);

    public void OpenGame(GameViewModel gameScene, InterstitialAdViewModel? interstitialAd)
    {
        var args = new SceneArgs<GameViewModel>(gameScene);
        if (IsWanted(interstitialAd))
            StartInterstitialAdTransition(interstitialAd!, GameEndpoint, args);
        else
            OpenScene(GameEndpoint, args);
    }

    public void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult("GameResult", new SceneArgs<GameResultViewModel>(gameResult), interstitialAd);

    public void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult("DailyChallengeGameResult", new SceneArgs<GameResultViewModel>(gameResult), interstitialAd);

    public void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult("JourneyGameResult", new SceneArgs<JourneyGameResultViewModel>(gameResult), interstitialAd);

    public void OpenMainMenu(MainMenuViewModel? mainMenu)
    {
        var (endpoint, args) = MainMenu();
        if (endpoint is null)
            CloseGame();
        else if (mainMenu is { ShowInterstitialAd: true } && CanShowInterstitial(mainMenu.AdPlacement))
            StartInterstitialAdTransition(new InterstitialAdViewModel(mainMenu.AdPlacement), endpoint, args);
        else
            OpenScene(endpoint, args);
    }

    public void OpenTutorial(bool asDialog)
    {
        const string endpoint = "Tutorial";
        if (asDialog)
            Manager.OpenScene(OpenSceneParams.CreateDialogParams(endpoint).SetFullscreenDialog(true).Create());
        else
            OpenScene(endpoint, null);
    }

    public void OpenLeaderboard(SceneController instigator) => OpenScene("Leaderboard", null);

    public void OpenTournament() => OpenScene("Tournament", null);

    /// <summary>Until the journey has its map, the way there ends at the main menu.</summary>
    public void OpenJourney() => OpenMainMenu(null);

    public void OpenAwards(AwardsPage page) => OpenDirectly("AwardsFragment", new AwardsOpenSceneArgs(page));

    public void OpenAwardsDialog(SceneController instigator, AwardsPage page) =>
        OpenDialog(instigator, "AwardsFragment", new AwardsOpenSceneArgs(page));

    public void OpenSettings(SceneController instigator, SettigsViewModel settigs) =>
        OpenDialog(instigator, SettingsEndpoint, new SceneArgs<SettigsViewModel>(settigs));

    public void OpenAboutDialog(SceneController instigator) => OpenDialog(instigator, "AboutDialog");

    public void OpenAdDialog(SceneController instigator, AdDialogViewModel adDialog) =>
        OpenDialog(instigator, "AdDialog", new SceneArgs<AdDialogViewModel>(adDialog));

    public void OpenInternalTestingDialog(SceneController instigator) => OpenDialog(instigator, "InternalTestingDialog");

    public void OpenHintUnlockedDialog(SceneController instigator, HintUnlockedDialogViewModel hintUnlockedDialogs) =>
        OpenDialog(instigator, "HintUnlockedDialog", new SceneArgs<HintUnlockedDialogViewModel>(hintUnlockedDialogs));

    public void OpenAccountDeletionDialog(SceneController instigator) => OpenDialog(instigator, "AccountDeletionDialog");

    public void OpenRateApp(SceneController instigator) => OpenDialog(instigator, "RateApp");

    public void OpenRateAppDialog(SceneController instigator) => OpenDialog(instigator, "RateAppDialog");

    public void OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox) =>
        OpenDialog(instigator, "MessageBoxDialog", new SceneArgs<MessageBoxDialogViewModel>(messageBox));

    public void OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choices) =>
        OpenDialog(instigator, "ChoicesDialog", new SceneArgs<ChoicesDialogViewModel>(choices));

    public void OpenIllustrationsDialog(SceneController instigator, IllustrationsDialogViewModel illustrations) =>
        OpenDialog(instigator, "IllustrationsDialog", new SceneArgs<IllustrationsDialogViewModel>(illustrations));

    public void OpenReviveGameDialog(SceneController instigator, ReviveGameDialogViewModel reviveGameDialog) =>
        OpenDialog(instigator, "ReviveGameDialog", new SceneArgs<ReviveGameDialogViewModel>(reviveGameDialog));

    public void OpenFreeHintsDialog(SceneController instigator) => OpenDialog(instigator, "FreeHintsDialog");

    public void OpenUserAgreementsDialog(SceneController instigator) => OpenDialog(instigator, "UserAgreementsDialog");

    public void OpenAppTrackingDialog(SceneController instigator) => OpenDialog(instigator, "AppTrackingDialog");

    public void OpenAppTrackingRewardDialog(SceneController instigator) => OpenDialog(instigator, "AppTrackingRewardDialog");

    public void OpenHolidayEventDialog(SceneController instigator) => OpenDialog(instigator, "HolidayEventDialog");

    public void OpenProfileDialog(SceneController instigator, ProfileDialogViewModel data) =>
        OpenDialog(instigator, "ProfileDialog", new SceneArgs<ProfileDialogViewModel>(data));

    public void OpenDailyBonusDialog(SceneController instigator) => OpenDialog(instigator, "DailyBonusDialog");

    private static bool IsWanted(InterstitialAdViewModel? interstitialAd) => interstitialAd is { IsNone: false };

    private static bool CanShowInterstitial(string placement) => IZandleApplication.Impl.Instance!
        .GetInteractorsFactory().CreateAdsModel().IsAdAvailableForUser(AdType.Interstitial, placement);

    /// <summary>
    /// Where the main menu is. Until there is one, a new classic game stands in its place; who leaves a running game
    /// for it leaves the program, so that the game can be gone on with.
    /// </summary>
    private (string? Endpoint, Bundle Args) MainMenu()
    {
        var isPlaying = Manager.FindNodeInHierarchy(static node => node.Endpoint == GameEndpoint) is not null;
        return (isPlaying ? null : GameEndpoint, new SceneArgs<GameViewModel>(GameViewModel.NewGame));
    }

    private void OpenResult(string endpoint, Bundle args, InterstitialAdViewModel? interstitialAd)
    {
        if (IsWanted(interstitialAd))
            StartInterstitialAdTransition(interstitialAd!, endpoint, args);
        else
            OpenDirectly(endpoint, args);
    }

    private void StartInterstitialAdTransition(InterstitialAdViewModel interstitialAd, string endpoint, Bundle? args) =>
        OpenDirectly(InterstitialAdScene.Endpoint, new InterstitialAdScene.OpenSceneArgs(interstitialAd, endpoint, args));

    private void OpenDirectly(string endpoint, Bundle args) =>
        Manager.OpenScene(OpenSceneParams.CreateParams(endpoint).SetSceneArgs(args).Create());

    private void OpenDialog(SceneController instigator, string endpoint, Bundle? args = null) =>
        Manager.OpenScene(OpenSceneParams.CreateDialogParams(endpoint).SetParent(instigator).SetSceneArgs(args).Create());
}
