using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Navigation;
using Kestrova.Core.Scenes;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Navigation;

/// <summary>Opens each of the game's screens and dialogs. A dialog belongs to the scene that asks for it.</summary>
public interface IZandleNavigator : IApplicationNavigator
{
    /// <summary>Called when the player comes back to the game.</summary>
    void OnApplicationResume();

    void OpenLauncher(LauncherViewModel data);

    void OpenAppTrackingFlow();

    /// <param name="interstitialAd">The ad to show first, if any.</param>
    void OpenGame(GameViewModel gameScene, InterstitialAdViewModel? interstitialAd);

    void OpenGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    void OpenDailyChallengeGameResult(GameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    void OpenDailyChallengesMonthlyReward(SceneController instigator, List<DailyChallengesMonthlySummaryViewModel> rewards);

    void OpenMainMenu(MainMenuViewModel? mainMenu);

    /// <param name="asDialog">Whether it opens over everything else, or as a screen of its own.</param>
    void OpenTutorial(bool asDialog);

    void OpenSettings(SceneController instigator, SettigsViewModel settigs);

    void OpenLeaderboard(SceneController instigator);

    void OpenTournament();

    void OpenAwards(AwardsPage page);

    void OpenAwardsDialog(SceneController instigator, AwardsPage page);

    void OpenJourney();

    void OpenJourneyGameResult(JourneyGameResultViewModel gameResult, InterstitialAdViewModel? interstitialAd);

    void OpenAboutDialog(SceneController instigator);

    void OpenAdDialog(SceneController instigator, AdDialogViewModel adDialog);

    void OpenInternalTestingDialog(SceneController instigator);

    void OpenHintUnlockedDialog(SceneController instigator, HintUnlockedDialogViewModel hintUnlockedDialogs);

    void OpenAccountDeletionDialog(SceneController instigator);

    void OpenRateApp(SceneController instigator);

    void OpenRateAppDialog(SceneController instigator);

    void OpenMessageBoxDialog(SceneController instigator, MessageBoxDialogViewModel messageBox);

    void OpenChoicesDialog(SceneController instigator, ChoicesDialogViewModel choices);

    void OpenIllustrationsDialog(SceneController instigator, IllustrationsDialogViewModel illustrations);

    void OpenReviveGameDialog(SceneController instigator, ReviveGameDialogViewModel reviveGameDialog);

    void OpenFreeHintsDialog(SceneController instigator);

    void OpenUserAgreementsDialog(SceneController instigator);

    void OpenAppTrackingDialog(SceneController instigator);

    void OpenAppTrackingRewardDialog(SceneController instigator);

    void OpenHolidayEventDialog(SceneController instigator);

    void OpenProfileDialog(SceneController instigator, ProfileDialogViewModel data);

    void OpenDailyBonusDialog(SceneController instigator);
}
