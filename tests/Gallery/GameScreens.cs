using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Widgets.Notifications;
using Kestrova.Core.Localizations;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Results;
using static Kestrova.Gallery.GameScreen;

namespace Kestrova.Gallery;

/// <summary>Every screen and dialog of the puzzle.</summary>
internal static class GameScreens
{
    public static IReadOnlyList<GameScreen> All { get; } =
    [
        AtStart("Welcome", "UserAgreementsDialog", static game => game.Prefs.UserAgreementsAccepted = false),
        AtStart("Launcher", "Launcher", static game => game.Cloud.Delay = TimeSpan.FromDays(1)) with { SecondsToSettle = 0.4f },
        From("Reminder", "Game", static (_, _) => NotificationCard.Show(StringId.GameTitle.ToText(), StringId.Notification_Message_Day_5.ToText(), "Images/ic_app_zd_large")),
        From("ReminderQuestion", "Game", static (_, _) => NotificationCard.Ask(StringId.NotificationsPermissionMessage)),
        From("Ad", "Game", static (_, _) => new InterstitialVideoAd("interstitial_lightbulb_use").Show(new InterstitialAdViewer(null))) with { SecondsToSettle = 5 },
        From("AdForReward", "Game", static (_, _) => new RewardedVideoAd("rewarded_undo_get").Show(new RewardedAdViewer(null))) with { SecondsToSettle = 2 },
        AtStart("Tutorial", "Tutorial", static game => game.Prefs.TutorialCompleted = false),
        From("Game", "Game", static (navigator, _) => navigator.OpenGame(GameViewModel.NewGame, null)),
        Playing("GameDaily", new(null, new(new DateTime(2026, 12, 24), 500), null)),
        Playing("GameJourney", new(null, DailyChallengeGameProperties.None, Endings.JourneyLevel(7))),
        new("HintUnlocked", static game => game.Play().UntilOpen("HintUnlockedDialog"))
        {
            Prepare = static game => (game.Prefs.GamesUntilSwapHintAvailable, game.Prefs.SwapHintTutorialCompleted) = (0, false),
        },
        From("Revive", "ReviveGameDialog", static (navigator, scene) => navigator.OpenReviveGameDialog(scene, new(15))),
        From("GameResult", "GameResult", static (navigator, _) => navigator.OpenGameResult(Endings.Classic(1284, 12480), null)),
        From("GameResultRecord", "GameResult", static (navigator, _) => navigator.OpenGameResult(Endings.Classic(112480, 112480), null)),
        From("DailyChallengeWon", "DailyChallengeGameResult", static (navigator, _) => navigator.OpenDailyChallengeGameResult(Endings.Daily(320, 300), null)),
        From("DailyChallengeLost", "DailyChallengeGameResult", static (navigator, _) => navigator.OpenDailyChallengeGameResult(Endings.Daily(120, 300), null)),
        From("JourneyWon", "JourneyGameResult", static (navigator, _) => navigator.OpenJourneyGameResult(Endings.Journey(7, 100), null)),
        From("JourneyLost", "JourneyGameResult", static (navigator, _) => navigator.OpenJourneyGameResult(Endings.Journey(7, 40), null)),
        From("Settings", "Settings", static (navigator, scene) => navigator.OpenSettings(scene, new(SettingsPage.Application, false))),
        From("SettingsAccount", "Settings", static (navigator, scene) => navigator.OpenSettings(scene, new(SettingsPage.Account, false))),
        FromSettings("SettingsLanguage", "ChoicesDialog", static settings => settings.OnBtnLanguageClick()),
        FromSettings("SettingsDeleteAccount", "MessageBoxDialog", static settings => settings.OnBtnDeleteAccountClick()),
        FromSettings("SettingsSignIn", "IdentityDialog", static settings => settings.OnBtnSignInWithGoogleClick()),
        From("About", "AboutDialog", static (navigator, scene) => navigator.OpenAboutDialog(scene)),
        From("InternalTesting", "InternalTestingDialog", static (navigator, scene) => navigator.OpenInternalTestingDialog(scene)),
        From("AppTracking", "AppTrackingDialog", static (navigator, scene) => navigator.OpenAppTrackingDialog(scene)),
        From("AppTrackingReward", "AppTrackingRewardDialog", static (navigator, scene) => navigator.OpenAppTrackingRewardDialog(scene)),
        From("FreeHints", "FreeHintsDialog", static (navigator, scene) => navigator.OpenFreeHintsDialog(scene)),
    ];

    /// <summary>Draws the screens whose names begin with one of the given, or all, into PNG files.</summary>
    public static void Draw(string folder, string season, SystemLanguage[] languages, (int Width, int Height)[] sizes, string[] names)
    {
        foreach (var language in languages)
        {
            foreach (var screen in All.Where(screen => names.Length == 0 || names.Any(name => screen.Name.StartsWith(name, StringComparison.OrdinalIgnoreCase))))
                Draw(folder, season, screen, language, sizes);
        }
    }

    private static void Draw(string folder, string season, GameScreen screen, SystemLanguage language, (int Width, int Height)[] sizes)
    {
        using var game = new RunningGame(season: season, prepare: screen.Prepare);
        LocalizationSystem.Instance.SetLanguage(language);
        screen.Open(game);
        foreach (var (width, height) in sizes)
        {
            game.Host.Resize(width, height);
            game.Host.Run(screen.SecondsToSettle).SavePicture(Path.Combine(folder, $"{screen.Name}-{language}-{width}x{height}.png"));
        }

        foreach (var fault in game.Faults)
            Console.WriteLine($"{screen.Name}, {language}: {fault}");
    }
}
