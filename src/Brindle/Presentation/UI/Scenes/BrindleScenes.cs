/*
 * Makes the game's scenes known in one call, by running the static Register of one scene class
 * after another. Such a method, as in AchievementsFragmentScene, passes SceneRegistry a callback
 * that builds the scene's layout. Nothing is discovered automatically, so a new scene needs a line
 * here.
 */
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>Every screen and dialog of the tile game.</summary>
public static class BrindleScenes
{
    /// <summary>
    /// A tab's content needs its registration too, because TabbedFragmentScene requests it by
    /// endpoint as a scene of its own.
    /// </summary>
    public static void Register()
    {
        LauncherScene.Register();
        LauncherDialogScene.Register();
        MainMenuScene.Register();
        HomeFragmentScene.Register();
        LobbyFragmentScene.Register();
        ShopFragmentScene.Register();
        LeagueFragmentScene.Register();
        LeagueTourneyFragmentScene.Register();
        MyProfileFragmentScene.Register();
        LeaderboardFragmentScene.Register();
        LeaderboardPageFragmentScene.Register();
        InventoryFragmentScene.Register();
        InventoryPageFragmentScene.Register();
        AchievementsFragmentScene.Register();
        MatchmakingScene.Register();
        LobbyScene.Register();
        JackpotScene.Register();
        EditMyProfileScene.Register();
        GameScoreMultiplierScene.Register();
        GameScene.Register();
        GameResultScene.Register();

        RoundResultDialogScene.Register();
        GameResultsDialogScene.Register();
        QuitGameDialogScene.Register();
        AdBreakDialogScene.Register();
        SettingsDialogScene.Register();
        AboutDialogScene.Register();
        InfoDialogScene.Register();
        InternalSettingsDialogScene.Register();
        LobbySettingsDialogScene.Register();
        MessageBoxDialogScene.Register();
        ChoicesDialogScene.Register();
        AddressDialogScene.Register();
        PlayerCardDialogScene.Register();
        ProfileDialogScene.Register();
        InboxDialogScene.Register();
        AchievementDialogScene.Register();
        AdMiniGameDialogScene.Register();
        MiniGamesDialogScene.Register();
        ShopDialogScene.Register();
        NotEnoughBalanceDialogScene.Register();
        PurchaseConfirmationDialogScene.Register();
        WhoAreYouDialogScene.Register();
        IdentityDialogScene.Register();
        // This scene and the dialog are separate entries: the scene registers an empty callback
        // and has its dialog opened by the navigator.
        BrindleRateAppScene.Register();
        RateAppDialogScene.Register();
    }
}
