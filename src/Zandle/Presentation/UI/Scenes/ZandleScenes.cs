/*
 * Registers the scenes of the game in one place by calling the static Register of each type, first
 * the screens and their fragments, then mostly dialogs.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>Every screen and dialog of the game.</summary>
public static class ZandleScenes
{
    /// <summary>
    /// The calls run one after the other with nothing to catch an exception, so one that throws
    /// leaves those after it unregistered. A new scene type needs its own call here.
    /// </summary>
    public static void Register()
    {
        ApplicationScene.Register();
        AppTrackingFlowScene.Register();
        LauncherScene.Register();
        InterstitialAdScene.Register();
        TutorialScene.Register();
        MainMenuScene.Register();
        HomeFragmentScene.Register();
        DailyChallengesFragmentScene.Register();
        ShopFragmentScene.Register();
        AwardsFragmentScene.Register();
        TournamentScene.Register();
        GameScene.Register();
        LeaderboardScene.Register();
        GameResultScene.Register();
        DailyChallengeGameResultScene.Register();
        JourneyGameResultScene.Register();
        JourneyScene.Register();

        UserAgreementsDialogScene.Register();
        AppTrackingDialogScene.Register();
        AppTrackingRewardDialogScene.Register();
        SettingsScene.Register();
        AboutDialogScene.Register();
        InternalTestingDialogScene.Register();
        AccountDeletionDialogScene.Register();

        // TutorialScene depends on this one: it opens message boxes through the navigator and
        // reads the result from this type.
        MessageBoxDialogScene.Register();
        ChoicesDialogScene.Register();
        AddressDialogScene.Register();
        IdentityDialogScene.Register();
        IllustrationsDialogScene.Register();
        AdDialogScene.Register();
        ReviveGameDialogScene.Register();
        HintUnlockedDialogScene.Register();
        FreeHintsDialogScene.Register();
        DailyBonusDialogScene.Register();
        ProfileDialogScene.Register();
        HolidayEventDialogScene.Register();
        DailyChallengesMonthlyRewardDialogScene.Register();
        // Registered apart from the rating dialog, since it is a scene of its own that asks
        // ZandleNavigator to open one.
        ZandleRateAppScene.Register();
        RateAppDialogScene.Register();
    }
}
