/*
 * Turns each navigation request into a scene endpoint with its arguments and hands it to the scene
 * manager. Ordinary screens go through the inherited OpenScene, results and awards through
 * OpenDirectly, and most dialogs through OpenDialog, which ties them to the scene that asked. When
 * an interstitial ad is wanted before a screen, StartInterstitialAdTransition opens the ad scene
 * and gives it the destination. Methods that return a task give the caller the opened scene or
 * null; the void ones do not report the outcome.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;
using Kestrova.Core.Utils;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

namespace Kestrova.Zandle.Presentation.UI.Navigation;

/// <summary>
/// Knows every screen and dialog by name. Screens are remembered for the way back; results and dialogs are not.
/// </summary>
public sealed class ZandleNavigator : ApplicationNavigator, IZandleNavigator
{
    private const string WakeUpPlacement = "interstitial_wake_up";

    /// <summary>
    /// The constructor is private, so this factory is the one place that makes a navigator. PerGame
    /// holds it, and Instance hands it out as the interface.
    /// </summary>
    private static readonly PerGame<ZandleNavigator> s_instance = new(static () => new());

    private ZandleNavigator()
    {
    }

    public static IZandleNavigator Instance => s_instance.Value;

    public IApplicationNavigator BaseNavigator => this;

    /// <summary>
    /// Shows an ad over whatever is open, without navigating, hence the callback that does nothing.
    /// Settings on top hold it back; with no top node the comparison is against null, so the ad may
    /// still show.
    /// </summary>
    public void OnApplicationResume()
    {
        if (Manager.GetTopNode()?.Endpoint != SettingsScene.Endpoint && CanShowInterstitial(WakeUpPlacement))
            new InterstitialVideoAd(WakeUpPlacement).Show(new InterstitialAdViewer(static _ => { }, []));
    }

    public void OpenLauncher(LauncherViewModel data) => OpenScene(LauncherScene.Endpoint, new LauncherScene.OpenSceneArgs(data));

    public void OpenAppTrackingFlow() => OpenScene(AppTrackingFlowScene.Endpoint, null);

    /// <summary>
    /// The task yields the game in both branches, with an ad as the scene behind it. The
    /// null-forgiving mark is needed because the compiler cannot see that IsWanted rejects null.
    /// </summary>
    public Task<SceneController?> OpenGame(GameViewModel gameScene, InterstitialAdViewModel? interstitialAd)
    {
        var args = new GameScene.OpenSceneArgs(gameScene);
        return IsWanted(interstitialAd)
            ? StartInterstitialAdTransition(interstitialAd!, GameScene.Endpoint, args)
            : OpenScene(GameScene.Endpoint, args);
    }

    public void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult(GameResultScene.Endpoint, new GameResultScene.OpenSceneArgs(gameResult), interstitialAd);

    public void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult(DailyChallengeGameResultScene.Endpoint, new DailyChallengeGameResultScene.OpenSceneArgs(gameResult), interstitialAd);

    public void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd) =>
        OpenResult(JourneyGameResultScene.Endpoint, new JourneyGameResultScene.OpenSceneArgs(gameResult), interstitialAd);

    public Task<SceneController?> OpenDailyChallengesMonthlyReward(SceneController instigator, List<DailyChallengesMonthlySummaryViewModel> rewards) =>
        OpenDialog(instigator, DailyChallengesMonthlyRewardDialogScene.Endpoint, new DailyChallengesMonthlyRewardDialogScene.OpenSceneArgs(rewards));

    /// <summary>
    /// Availability is asked here because the menu data holds just a wish and a placement, whereas
    /// OpenGame and OpenResult receive an ad the caller has already settled on. Null data does not
    /// match the pattern and opens the menu without an ad.
    /// </summary>
    public void OpenMainMenu(MainMenuViewModel? mainMenu)
    {
        var args = new MainMenuScene.OpenSceneArgs(mainMenu);
        if (mainMenu is { ShowInterstitialAd: true } && CanShowInterstitial(mainMenu.AdPlacement))
            StartInterstitialAdTransition(new InterstitialAdViewModel(mainMenu.AdPlacement), MainMenuScene.Endpoint, args).Forget();
        else
            OpenScene(MainMenuScene.Endpoint, args);
    }

    /// <summary>
    /// As a dialog it gets no parent, since the caller names no instigator, and it fills the
    /// screen.
    /// </summary>
    public void OpenTutorial(bool asDialog)
    {
        if (asDialog)
            Manager.RequestScene(OpenSceneParams.CreateDialogParams(TutorialScene.Endpoint).SetFullscreenDialog(true).Create());
        else
            OpenScene(TutorialScene.Endpoint, null);
    }

    public void OpenLeaderboard(SceneController instigator) => OpenScene(LeaderboardScene.Endpoint, null);

    public void OpenTournament() => OpenScene(TournamentScene.Endpoint, null);

    public void OpenJourney() => OpenScene(JourneyScene.Endpoint, null);

    /// <summary>
    /// Opens the same scene as OpenAwardsDialog, but as a screen without a parent, and through
    /// OpenDirectly instead of OpenScene.
    /// </summary>
    public void OpenAwards(AwardsPage page) => OpenDirectly(AwardsFragmentScene.Endpoint, new AwardsOpenSceneArgs(page));

    /// <summary>
    /// Builds its own request because OpenDialog has no parameter for full screen.
    /// </summary>
    public Task<SceneController?> OpenAwardsDialog(SceneController instigator, AwardsPage page) =>
        Manager.RequestScene(OpenSceneParams.CreateDialogParams(AwardsFragmentScene.Endpoint)
            .SetParent(instigator).SetSceneArgs(new AwardsOpenSceneArgs(page)).SetFullscreenDialog(true).Create());

    public Task<SceneController?> OpenSettings(SceneController instigator, SettigsViewModel settigs) =>
        OpenDialog(instigator, SettingsScene.Endpoint, new SettingsScene.OpenSceneArgs(settigs));

    public Task<SceneController?> OpenAboutDialog(SceneController instigator) => OpenDialog(instigator, AboutDialogScene.Endpoint);

    public Task<SceneController?> OpenAdDialog(SceneController instigator, AdDialogViewModel adDialog) =>
        OpenDialog(instigator, AdDialogScene.Endpoint, new AdDialogScene.OpenSceneArgs(adDialog));

    public Task<SceneController?> OpenInternalTestingDialog(SceneController instigator) => OpenDialog(instigator, InternalTestingDialogScene.Endpoint);

    public Task<SceneController?> OpenHintUnlockedDialog(SceneController instigator, HintUnlockedDialogViewModel hintUnlockedDialogs) =>
        OpenDialog(instigator, HintUnlockedDialogScene.Endpoint, new HintUnlockedDialogScene.OpenSceneArgs(hintUnlockedDialogs), isMessage: true);

    public Task<SceneController?> OpenAccountDeletionDialog(SceneController instigator) => OpenDialog(instigator, AccountDeletionDialogScene.Endpoint);

    public Task<SceneController?> OpenRateApp(SceneController instigator) => OpenDialog(instigator, ZandleRateAppScene.Endpoint);

    public Task<SceneController?> OpenRateAppDialog(SceneController instigator) => OpenDialog(instigator, RateAppDialogScene.Endpoint);

    public Task<SceneController?> OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox) =>
        OpenDialog(instigator, MessageBoxDialogScene.Endpoint, new MessageBoxDialogScene.OpenSceneArgs(messageBox), isMessage: true);

    public Task<SceneController?> OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choices) =>
        OpenDialog(instigator, ChoicesDialogScene.Endpoint, new ChoicesDialogScene.OpenSceneArgs(choices));

    public Task<SceneController?> OpenIllustrationsDialog(SceneController instigator, IllustrationsDialogViewModel illustrations) =>
        OpenDialog(instigator, IllustrationsDialogScene.Endpoint, new IllustrationsDialogScene.OpenSceneArgs(illustrations), isMessage: true);

    public Task<SceneController?> OpenReviveGameDialog(SceneController instigator, ReviveGameDialogViewModel reviveGameDialog) =>
        OpenDialog(instigator, ReviveGameDialogScene.Endpoint, new ReviveGameDialogScene.OpenSceneArgs(reviveGameDialog));

    public Task<SceneController?> OpenFreeHintsDialog(SceneController instigator) => OpenDialog(instigator, FreeHintsDialogScene.Endpoint);

    public Task<SceneController?> OpenUserAgreementsDialog(SceneController instigator) => OpenDialog(instigator, UserAgreementsDialogScene.Endpoint);

    public Task<SceneController?> OpenAppTrackingDialog(SceneController instigator) => OpenDialog(instigator, AppTrackingDialogScene.Endpoint);

    public Task<SceneController?> OpenAppTrackingRewardDialog(SceneController instigator) => OpenDialog(instigator, AppTrackingRewardDialogScene.Endpoint);

    public Task<SceneController?> OpenHolidayEventDialog(SceneController instigator) => OpenDialog(instigator, HolidayEventDialogScene.Endpoint);

    public Task<SceneController?> OpenProfileDialog(SceneController instigator, ProfileDialogViewModel data) =>
        OpenDialog(instigator, ProfileDialogScene.Endpoint, new ProfileDialogScene.OpenSceneArgs(data));

    public Task<SceneController?> OpenDailyBonusDialog(SceneController instigator) => OpenDialog(instigator, DailyBonusDialogScene.Endpoint);

    /// <summary>
    /// An ad can be absent in two ways: null, when the caller names none, or a model whose IsNone
    /// is set. Both mean going straight to the destination.
    /// </summary>
    private static bool IsWanted(InterstitialAdViewModel? interstitialAd) => interstitialAd is { IsNone: false };

    /// <summary>
    /// The answer holds for one placement, so the name passed here must be the one the ad is then
    /// shown with.
    /// </summary>
    private static bool CanShowInterstitial(string placement) => IZandleApplication.Impl.Instance!
        .GetInteractorsFactory().CreateAdsModel().IsAdAvailableForUser(AdType.Interstitial, placement);

    /// <summary>
    /// Common path of the three result screens. With an ad, the ad scene gets the result's endpoint
    /// and arguments to open afterwards; the task is let go because the callers return nothing.
    /// Without one, the result is requested at once.
    /// </summary>
    private void OpenResult(string endpoint, Bundle args, InterstitialAdViewModel? interstitialAd)
    {
        if (IsWanted(interstitialAd))
            StartInterstitialAdTransition(interstitialAd!, endpoint, args).Forget();
        else
            OpenDirectly(endpoint, args);
    }

    /// <returns>The screen behind the ad.</returns>
    private async Task<SceneController?> StartInterstitialAdTransition(InterstitialAdViewModel interstitialAd, string endpoint, Bundle? args)
    {
        // The first await yields the ad scene, the second the scene that follows it. For OpenGame,
        // the ad scene is given GameScene.Endpoint with the game's arguments, and the caller
        // receives the game instead of the ad. If what arrives is not an InterstitialAdScene, or
        // nothing arrives, the result is null.
        var transition = await OpenDirectly(InterstitialAdScene.Endpoint, new InterstitialAdScene.OpenSceneArgs(interstitialAd, endpoint, args));
        return transition is InterstitialAdScene ad ? await ad.Destination : null;
    }

    /// <summary>
    /// Goes to the manager without passing through OpenScene, the path of screens that are
    /// remembered for the way back. Results, awards and the ad scene come this way, so a new screen
    /// that players should return to belongs in OpenScene.
    /// </summary>
    private Task<SceneController?> OpenDirectly(string endpoint, Bundle args) =>
        Manager.RequestScene(OpenSceneParams.CreateParams(endpoint).SetSceneArgs(args).Create());

    /// <summary>
    /// The instigator becomes the parent, so the dialog belongs to the scene that asked for it.
    /// Null arguments suit dialogs that need no data. The message flag is set for the
    /// hint-unlocked, message box and illustrations dialogs, and stays false for the others opened
    /// here.
    /// </summary>
    private Task<SceneController?> OpenDialog(SceneController instigator, string endpoint, Bundle? args = null, bool isMessage = false) =>
        Manager.RequestScene(OpenSceneParams.CreateDialogParams(endpoint).SetParent(instigator).SetSceneArgs(args).SetMessage(isMessage).Create());
}
