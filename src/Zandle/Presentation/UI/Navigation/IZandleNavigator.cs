using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Navigation;

/// <summary>Opens each of the game's screens and dialogs. A dialog belongs to the scene that asks for it.</summary>
/// <remarks>
/// Nothing asked for is lost while other scenes come or go: it waits for its turn. Who asks for a dialog is given it
/// once it has arrived, or nothing when it never comes, and can wait until it is <see cref="SceneController.Closed"/>.
/// </remarks>
public interface IZandleNavigator : IApplicationNavigator
{
    /// <summary>Called when the player comes back to the game.</summary>
    void OnApplicationResume();

    void OpenLauncher(LauncherViewModel data);

    void OpenAppTrackingFlow();

    /// <param name="interstitialAd">The ad to show first, if any.</param>
    Task<SceneController?> OpenGame(GameViewModel gameScene, InterstitialAdViewModel? interstitialAd);

    void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    Task<SceneController?> OpenDailyChallengesMonthlyReward(SceneController instigator, List<DailyChallengesMonthlySummaryViewModel> rewards);

    void OpenMainMenu(MainMenuViewModel? mainMenu);

    /// <param name="asDialog">Whether it opens over everything else, or as a screen of its own.</param>
    void OpenTutorial(bool asDialog);

    Task<SceneController?> OpenSettings(SceneController instigator, SettigsViewModel settigs);

    void OpenLeaderboard(SceneController instigator);

    void OpenTournament();

    void OpenAwards(AwardsPage page);

    Task<SceneController?> OpenAwardsDialog(SceneController instigator, AwardsPage page);

    void OpenJourney();

    void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    Task<SceneController?> OpenAboutDialog(SceneController instigator);

    Task<SceneController?> OpenAdDialog(SceneController instigator, AdDialogViewModel adDialog);

    Task<SceneController?> OpenInternalTestingDialog(SceneController instigator);

    Task<SceneController?> OpenHintUnlockedDialog(SceneController instigator, HintUnlockedDialogViewModel hintUnlockedDialogs);

    Task<SceneController?> OpenAccountDeletionDialog(SceneController instigator);

    Task<SceneController?> OpenRateApp(SceneController instigator);

    Task<SceneController?> OpenRateAppDialog(SceneController instigator);

    Task<SceneController?> OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox);

    Task<SceneController?> OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choices);

    Task<SceneController?> OpenIllustrationsDialog(SceneController instigator, IllustrationsDialogViewModel illustrations);

    Task<SceneController?> OpenReviveGameDialog(SceneController instigator, ReviveGameDialogViewModel reviveGameDialog);

    Task<SceneController?> OpenFreeHintsDialog(SceneController instigator);

    Task<SceneController?> OpenUserAgreementsDialog(SceneController instigator);

    Task<SceneController?> OpenAppTrackingDialog(SceneController instigator);

    Task<SceneController?> OpenAppTrackingRewardDialog(SceneController instigator);

    Task<SceneController?> OpenHolidayEventDialog(SceneController instigator);

    Task<SceneController?> OpenProfileDialog(SceneController instigator, ProfileDialogViewModel data);

    Task<SceneController?> OpenDailyBonusDialog(SceneController instigator);
}
