/*
 * Lists recipes for bringing a running game to the puzzle's screens and dialogs, and takes their
 * pictures. The public Draw goes through the languages and the wanted entries of All; the private
 * one starts a game for each, sets the language, runs the recipe's Open and takes the picture.
 * Home, Tournament, Awards, Leaderboard and Profile open the real scene, detach its presenter and
 * then fill the view by hand. Calendar, Journey and InSeason instead write to the game's
 * repositories first and open the scene afterwards.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Ads;
using Kestrova.Common.Presentation.UI.Widgets.Notifications;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Store;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.HolidayEvents;
using Kestrova.Zandle.Presentation;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Navigation;
using Kestrova.Zandle.Presentation.UI.Scenes;
using Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;
using Kestrova.Zandle.Presentation.UI.Scenes.Fragments;
using Kestrova.Zandle.Tests;
using Kestrova.Zandle.Tests.Presentation;
using Kestrova.Zandle.Tests.Presentation.Results;
using static Kestrova.Gallery.GameScreen;
using IdentityDialog = Kestrova.Common.Presentation.UI.Scenes.Dialogs.IdentityDialog;

namespace Kestrova.Gallery;

/// <summary>Every screen and dialog of the puzzle.</summary>
internal static class GameScreens
{
    /// <summary>
    /// The list is built once, but the lambdas in it run only when a screen is drawn. Texts and
    /// dates made inside them therefore follow the language and the clock of that drawing, and
    /// calls that need a running game, such as Cup, must stay inside them. The name of an entry is
    /// what pictures are chosen by and taken under, so keep it unique.
    /// </summary>
    public static IReadOnlyList<GameScreen> All { get; } =
    [
        AtStart("Welcome", "UserAgreementsDialog", static game => game.Prefs.UserAgreementsAccepted = false),
        AtStart("Launcher", "Launcher", static game => game.Cloud.Delay = TimeSpan.FromDays(1)) with { SecondsToSettle = 0.4f },
        From("Reminder", "Game", static (_, _) => NotificationCard.Show(StringId.GameTitle.ToText(), StringId.Notification_Message_Day_5.ToText(), "Images/ic_app_zd_large")),
        From("ReminderQuestion", "Game", static (_, _) => NotificationCard.Ask(StringId.NotificationsPermissionMessage)),
        From("Ad", "Game", static (_, _) => new InterstitialVideoAd("interstitial_lightbulb_use").Show(new InterstitialAdViewer(null))) with { SecondsToSettle = 5 },
        From("AdForReward", "Game", static (_, _) => new RewardedVideoAd("rewarded_undo_get").Show(new RewardedAdViewer(null))) with { SecondsToSettle = 2 },
        AtStart("Tutorial", "Tutorial", static game => game.Prefs.TutorialCompleted = false),
        Home("Home", static _ => { }),
        Home("HomeBusy", static home =>
        {
            home.SetBtnContinueVisible(true);
            home.SetBestScore(12480);
            home.SetTournamentCardVisible(true);
            // A score above 0 also marks the player as registered, see the card helper below.
            home.SetTournamentCardData(Tournament(isRunning: true, score: 8450));
            ShowJourney(home, isRunning: true);
        }),
        Home("HomeDone", static home =>
        {
            home.SetBtnContinueVisible(true);
            home.SetBestScore(112480);
            // The day is fixed, unlike the times on the cards, which are counted from the current
            // clock.
            home.SetDailyChallengeResult(new(2026, 9, 24), completed: true);
            home.SetTournamentCardVisible(true);
            // A negative daysToEnd puts the end one day before now while IsRunning stays true,
            // which shows a tournament whose time is up.
            home.SetTournamentCardData(Tournament(isRunning: true, score: 112450, daysToEnd: -1));
            ShowJourney(home, isCompleted: true);
        }),
        Home("HomeSoon", static home =>
        {
            home.SetBestScore(480);
            home.SetTournamentCardVisible(true);
            // Not running means announced here, and with the score left at 0 the player is not
            // registered.
            home.SetTournamentCardData(Tournament(isRunning: false));
            ShowJourney(home, isAnnounced: true);
        }),
        Home("HomeAlone", static home => home.SetTournamentCardVisible(false)),
        new("Shop", static game =>
        {
            game.UntilHome();
            // The main menu is already open at this point and only its page changes, so the wait
            // is for the active page and not for a scene to open.
            ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.Shop));
            game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Shop);
        }),
        Calendar("Calendar", new(2026, 12, 24), static _ => { }),
        Calendar("CalendarBusy", new(2026, 12, 24), static games =>
        {
            // These days are saved with a progress of 100, the ones in the next loop with less.
            // The 24th is the calendar's today, so the current day is among those only partly
            // done.
            foreach (var day in (int[])[2, 3, 5, 8, 9, 12, 15, 16, 20, 21, 22])
                games.SaveDailyChallengeResult(new(2026, 12, day), 100, null);
            foreach (var (day, progress) in ((int, int)[])[(10, 55), (18, 70), (23, 80), (24, 35)])
                games.SaveDailyChallengeResult(new(2026, 12, day), progress, null);
        }),
        Calendar("CalendarFull", new(2026, 8, 31), static games =>
        {
            // August has 31 days and the calendar's today is the 31st, so the whole month is done
            // with no day still to come.
            for (var day = 1; day <= 31; day++)
                games.SaveDailyChallengeResult(new(2026, 8, day), 100, null);
        }),
        Cups("MonthCup", 11),
        Cups("MonthCups", 2, 9),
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
        Journey("JourneyFresh", 1, progress: 0),
        Journey("JourneyHalf", 7, progress: 40),
        Journey("JourneyHigh", 15, progress: 70),
        Journey("JourneyCompleted", 15, progress: 100, completed: true),
        Journey("JourneyMissed", 8, progress: 60, completed: true),
        From("Settings", "Settings", static (navigator, scene) => navigator.OpenSettings(scene, new(SettingsPage.Application, false))),
        From("SettingsAccount", "Settings", static (navigator, scene) => navigator.OpenSettings(scene, new(SettingsPage.Account, false))),
        FromSettings("SettingsLanguage", "ChoicesDialog", static settings => settings.OnBtnLanguageClick()),
        FromSettings("SettingsDeleteAccount", "MessageBoxDialog", static settings => settings.OnBtnDeleteAccountClick()),
        FromSettings("SettingsSignIn", "IdentityDialog", static settings => settings.OnBtnSignInWithGoogleClick()),
        FromSettings("SettingsConfirm", "IdentityDialog", static _ => new IdentityDialog().Ask(new(CloudProviders.Google, [new("1", "Ada", "ada@example.org")]) { IsConfirmation = true })),
        FromSettings("SettingsAddress", "AddressDialog", static settings => settings.OnBtnTermsOfUseClick()) with { Prepare = static game => game.Host.HasPrograms = false },
        From("About", "AboutDialog", static (navigator, scene) => navigator.OpenAboutDialog(scene)),
        From("InternalTesting", "InternalTestingDialog", static (navigator, scene) => navigator.OpenInternalTestingDialog(scene)),
        From("AppTracking", "AppTrackingDialog", static (navigator, scene) => navigator.OpenAppTrackingDialog(scene)),
        From("AppTrackingReward", "AppTrackingRewardDialog", static (navigator, scene) => navigator.OpenAppTrackingRewardDialog(scene)),
        AtStart("DailyBonus", "DailyBonusDialog", static game => DueOn(game, day: 4)),
        AtStart("DailyBonusFirst", "DailyBonusDialog", static game => DueOn(game, day: 1)),
        AtStart("DailyBonusLast", "DailyBonusDialog", static game => DueOn(game, day: 7)),
        InSeason(HolidayEventId.Christmas),
        InSeason(HolidayEventId.Halloween),
        InSeason(HolidayEventId.ThanksgivingDay),
        FromHome("HolidayGiftNone", "HolidayEventDialog", static (navigator, scene) => navigator.OpenHolidayEventDialog(scene)),
        JourneyEnd("JourneyEnded", level: 0, completed: false),
        JourneyEnd("JourneyMedal", level: 15, completed: true),
        FromHome("RateApp", "RateAppDialog", static (navigator, scene) => navigator.OpenRateApp(scene)),
        FromHome("RateAppStore", "MessageBoxDialog", static (_, _) => StorePlatform.Reviews!.LaunchReviewFlow()),
        Awards("Awards", AwardsPage.Daily, static _ => { }),
        Awards("AwardsYears", AwardsPage.Daily, static awards => awards.SetSummary([Year(2026, 10), Year(2025, 12)])),
        Awards("AwardsEvents", AwardsPage.Events, static awards => awards.SetEventsAwards(
        [
            new("journey", StringId.JourneyTitle.ToText(), [new("medal", StringId.JourneyMedalTitle.ToText(), "Journey/medal", new(2026, 12, 28), 1)]),
            new("monthly", StringId.MonthlyTournamentTitle.ToText(), [Cup(13, new(2026, 12, 1), 3), Cup(14, new(2026, 10, 1), 12)]),
        ])),
        Awards("AwardsEventsNone", AwardsPage.Events, static _ => { }),
        From("AwardsDialog", AwardsFragmentScene.Endpoint, static (navigator, scene) => navigator.OpenAwardsDialog(scene, AwardsPage.Daily)),
        Tournament("TournamentAlone", place: 1, players: 1),
        Tournament("TournamentMiddle", place: 27, players: 100),
        Tournament("TournamentLeader", place: 1, players: 6),
        Tournament("TournamentGuest", place: 0, players: 100),
        Tournament("TournamentEmpty", place: 0, players: 0),
        Tournament("TournamentLongNames", place: 5, players: 40, name: "Maximiliane Charlotte von Hohenstein-Wettersberg", points: 12_345_678),
        Profile("Profile", string.Empty, static _ => { }),
        Profile("ProfileAwards", string.Empty, static profile =>
        {
            // ShowPlayer has to come first in these callbacks: it sets the user, the statistics
            // and the parts that depend on the awards, and the line after it sets the one part
            // that ShowPlayer leaves alone.
            ShowPlayer(profile, "Lucky Fox", "Avatars/fox", Medal, Cup(13, new(2026, 12, 1), 3), Cup(14, new(2026, 10, 1), 12));
            profile.SetVisibleAwardsButton(true);
        }),
        Profile("ProfileOther", "other", static profile =>
        {
            // A very long name together with no avatar path tries the layout at its tightest.
            ShowPlayer(profile, "Maximiliane Friederike von Hohenzollern-Sigmaringen", string.Empty, Cup(13, new(2026, 12, 1), 1), Medal);
            profile.SetVisibleAwardsSection(true);
        }),
        Profile("ProfileOtherNone", "other", static profile =>
        {
            // Without awards ShowPlayer hides the events awards and shows the button that starts a
            // game.
            ShowPlayer(profile, "Swift Panda", "Avatars/panda");
            profile.SetVisibleAwardsSection(false);
        }),
        Leaderboard("LeaderboardAlone", players: 1, place: 1),
        Leaderboard("LeaderboardMiddle", players: 100, place: 27),
        Leaderboard("LeaderboardLeader", players: 100, place: 2),
        Leaderboard("LeaderboardFew", players: 5, place: 4),
        From("FreeHints", "FreeHintsDialog", static (navigator, scene) => navigator.OpenFreeHintsDialog(scene)),
    ];

    /// <summary>
    /// Shows the home page in a state made by hand. The callback sets only what matters to its
    /// picture; what it leaves out stays as the presenter had set it before it was detached.
    /// </summary>
    private static GameScreen Home(string name, Action<HomeFragmentScene> show) => new(name, game =>
    {
        // Signing in and two more seconds let the presenter finish its own updates, so that the
        // values set below are the last ones.
        game.UntilHome().UntilSignedIn().Host.Run(2);
        var home = game.Scene<HomeFragmentScene>();
        home.Presenter.DetachView(); // the real state would come in between
        show(home);
    });

    /// <param name="place">The player's own; 0 before they have joined.</param>
    private static GameScreen Tournament(string screen, int place, int players, string? name = null, int points = 96_420) => new(screen, game =>
    {
        game.UntilHome().UntilSignedIn();
        ZandleNavigator.Instance.OpenTournament();
        game.UntilOpen(TournamentScene.Endpoint).Host.Run(1);
        var tournament = game.Scene<TournamentScene>();
        tournament.Presenter.DetachView(); // the real state would come in between
        tournament.SetTitle(game.Application.GetRepositoriesFactory().CreateTournamentsRepository().GetTournamentInfo("monthly_classic").Name);
        tournament.SetTimerTitle(StringId.EndsInText, StringId.EndedTitle);
        // The end is counted from the current clock, so the timer shows about the same time left
        // whenever the picture is taken.
        tournament.SetTimerDuration(WallClock.UtcNow.AddDays(7.2));
        // Ten animals and eleven moods, stepped through together, repeat as a pair only after 110
        // places, so a table of 100 players has no name twice. Adding or removing an entry changes
        // that: ten of each would repeat after ten places.
        string[] animals = ["Owl", "Panda", "Frog", "Bear", "Koala", "Chick", "Cat", "Penguin", "Rabbit", "Fox"];
        string[] moods = ["Golden", "Swift", "Merry", "Quiet", "Brave", "Sunny", "Nimble", "Calm", "Witty", "Lucky", "Jolly"];
        List<TournamentUserViewModel> users = [.. Enumerable.Range(1, players).Select(at =>
        {
            var animal = animals[(at - 1) % animals.Length];
            // The place is also the user's id. Points fall with the place: with 96,420 the first
            // gets 96,420 / 1.09 = 88,458 and the 27th 96,420 / 3.43 = 28,110, both cut to whole
            // numbers. A given name replaces the made-up one in every row.
            return new TournamentUserViewModel(
                new($"{at}", name ?? $"{moods[(at - 1) % moods.Length]} {animal}", $"Avatars/{animal.ToLowerInvariant()}", default), at, (int)(points / (1 + at * 0.09)));
        })];
        // Places start at 1, so a place of 0 finds nobody and me is null. That turns on the hint
        // to join and turns off the best score notification.
        var me = users.Find(user => user.Position == place);
        // The place as text equals the id given to that row above, which is how the player's own
        // row can be told from the others.
        tournament.SetTotalScoreLeaderboardUsers($"{place}", users);
        tournament.SetTotalScoreLeaderboardMyUser(me);
        tournament.SetActiveBestScoreLeaderboardNotification(me is not null);
        tournament.SetActiveJoinTournamentHint(me is null);
    })
    {
        // Has to be set before the game starts, as nothing in the steps above deals with a
        // tutorial.
        Prepare = static game => game.Prefs.TournamentTutorialCompleted = true,
    };

    /// <summary>
    /// Opens the awards on one page and lets the presenter work for a second before it is detached.
    /// An empty callback therefore shows what a new player's data gives.
    /// </summary>
    private static GameScreen Awards(string name, AwardsPage page, Action<AwardsFragmentScene> show) => new(name, game =>
    {
        game.UntilHome().UntilSignedIn();
        ZandleNavigator.Instance.OpenAwards(page);
        game.UntilOpen(AwardsFragmentScene.Endpoint).Host.Run(1);
        var awards = game.Scene<AwardsFragmentScene>();
        awards.Presenter.DetachView(); // the real state would come in between
        show(awards);
    });

    private static EventAwardViewModel Medal => new("medal", string.Empty, "Journey/medal", new(2026, 12, 28), 1);

    /// <summary>
    /// The place must lie between 1 and players, as the player's own row is taken from the list by
    /// index. A place of 0, which the tournament allows, would throw here.
    /// </summary>
    private static GameScreen Leaderboard(string name, int players, int place) => new(name, game =>
    {
        game.UntilHome().UntilSignedIn();
        ZandleNavigator.Instance.OpenLeaderboard(game.Scene<MainMenuScene>());
        game.UntilOpen(LeaderboardScene.Endpoint).Host.Run(1);
        var leaderboard = game.Scene<LeaderboardScene>();
        leaderboard.Presenter.DetachView(); // the real state would come in between
        string[] animals = ["owl", "panda", "frog", "bear", "koala", "fox", "cat", "penguin", "rabbit", "chick"];
        // Rows 4, 5 and 6 are the hard cases: a long name, no avatar and sixty wide letters. The
        // others take their animal by the last digit of the place, so place 10 is the owl and
        // places 1 and 11 are both the panda. Scores are a whole division: 124,910 / 27 gives
        // 4,626. A list needs at least six players to show all three cases.
        List<LeaderboardUserViewModel> rows = [.. Enumerable.Range(1, players).Select(at => new LeaderboardUserViewModel(
            new($"{at}", at == 4 ? "Maximiliane Friederike von Hohenzollern" : at == 6 ? new('W', 60) : $"Lucky {animals[at % 10]}", at == 5 ? "" : $"Avatars/{animals[at % 10]}", default),
            124_910 / at,
            at))];
        leaderboard.SetBestPlayers($"{place}", rows);
        // The list counts from 0 and places from 1. The player is always one of the rows here,
        // hence the fixed true.
        leaderboard.SetMyUser(rows[place - 1], isMyUserInBestPlayers: true);
    });

    /// <summary>
    /// Opens the profile of the given user over the main menu. The id only decides how the dialog
    /// is opened; name, avatar and statistics come from the callback after the presenter is
    /// detached.
    /// </summary>
    private static GameScreen Profile(string name, string userId, Action<ProfileDialogScene> show) => new(name, game =>
    {
        game.UntilHome().UntilSignedIn().Host.Run(1);
        ZandleNavigator.Instance.OpenProfileDialog(game.Scene<MainMenuScene>(), new(userId));
        game.UntilOpen(ProfileDialogScene.Endpoint).Host.Run(1);
        var profile = game.Scene<ProfileDialogScene>();
        profile.Presenter.DetachView(); // the real state would come in between
        show(profile);
    });

    /// <summary>
    /// The awards decide two things at once: with at least one their section is shown and the
    /// button that starts a game is hidden, with none it is the other way round. The name is passed
    /// twice, as there is no separate id.
    /// </summary>
    private static void ShowPlayer(ProfileDialogScene profile, string name, string avatar, params List<EventAwardViewModel> awards)
    {
        profile.SetUser(new(name, name, avatar, new(2026, 3, 14)));
        profile.SetUserStatistics(new(new(1, 6, 47, 25), 342905, 12480, 214, 9, 2041, 18352, 486, 173));
        profile.SetEventsAwards(awards);
        profile.SetVisibleEventsAwards(awards.Count > 0);
        profile.SetVisibleStartGameButton(awards.Count == 0);
    }

    /// <summary>The first months of a year, every third of them unfinished.</summary>
    private static DailyChallengesAnnualSummaryViewModel Year(int year, int months) => new(year,
    [
        .. Enumerable.Range(1, months).Reverse().Select(month =>
        {
            // Taken from the calendar, so February 2026 has 28 days and a finished month is always
            // full.
            var days = DateTime.DaysInMonth(year, month);
            // Months 1, 4, 7 and 10 are the unfinished ones, with twice their number in days:
            // October has 20 of 31, January 2 of 31. Because of Reverse the latest month comes
            // first.
            return new DailyChallengesMonthlySummaryViewModel(new(year, month, 1), month % 3 == 1 ? month * 2 : days, days, $"Cups/d7_cup_{month}_highpoly");
        }),
    ]);

    /// <summary>
    /// The title is looked up in the catalog of the running application, so this works only while a
    /// game is running. The id serves for both the lookup and the picture's path.
    /// </summary>
    private static EventAwardViewModel Cup(int number, DateTime receivedAt, int amount)
    {
        var id = $"d7_cup_{number}_highpoly";
        var title = IZandleApplication.Impl.Instance!.GetInteractorsFactory().CreateInventoryModel().GetCatalogItemInfo(id).Title;
        return new(id, title, $"Cups/{id}", receivedAt, amount);
    }

    /// <summary>The calendar on a day on which the player has played some games.</summary>
    private static GameScreen Calendar(string name, DateTime today, Action<IZandleGameRepository> play) => new(name, game =>
    {
        var application = game.UntilHome().UntilSignedIn().Application;
        // The results are saved before the calendar page is opened, so they are already there when
        // it comes up.
        play(application.GetRepositoriesFactory().CreateZandleGameRepository());
        ZandleNavigator.Instance.OpenMainMenu(new(MainMenuPage.DailyChallenges));
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.DailyChallenges).Run(2);
    })
    {
        Prepare = _ =>
        {
            // The object is made only for what its constructor does; nothing keeps it. Noon keeps
            // the day well away from midnight while the game runs on.
            new PlayerClock($"{today:yyyy-MM-dd} 12:00");
            // The repository is made directly, as Prepare runs before there is a started game to
            // ask for one.
            new DailyChallengesPlayerPrefsRepository().DailyChallengesInfoShowed = true;
        },
    };

    /// <summary>
    /// Each month is passed as 30 of 30 days, whatever its real length, so that it counts as
    /// complete. Several months give one dialog with several cups.
    /// </summary>
    private static GameScreen Cups(string name, params int[] months) => FromHome(name, "DailyChallengesMonthlyRewardDialog", (navigator, scene) =>
        navigator.OpenDailyChallengesMonthlyReward(
            scene, [.. months.Select(static month => new DailyChallengesMonthlySummaryViewModel(new(2026, month, 1), 30, 30, $"Cups/d7_cup_{month}_highpoly"))]));

    /// <summary>
    /// Two of the flags are derived: announced is the opposite of running, and registered means a
    /// score above 0. A registered player without points cannot be shown this way.
    /// </summary>
    private static TournamentCardViewModel Tournament(bool isRunning, int score = 0, double daysToEnd = 7.2) =>
        new(StringId.MonthlyTournamentTitle.ToText(), WallClock.UtcNow.AddDays(1.6), WallClock.UtcNow.AddDays(daysToEnd))
        {
            IsRunning = isRunning,
            IsAnnounced = !isRunning,
            PlayerRegisteredInTournament = score > 0,
            PlayerScore = score,
            NotificationActive = true,
        };

    /// <summary>
    /// The flags pick the state of the card, and callers set one of them at most. The times are
    /// counted from the current clock, 5.5 hours and 4.3 days ahead.
    /// </summary>
    private static void ShowJourney(HomeFragmentScene home, bool isAnnounced = false, bool isRunning = false, bool isCompleted = false)
    {
        home.SetJourneyEventCardVisible(true);
        home.SetJourneyEventCardData(new(isAnnounced, IsAvailable: false, isRunning, isCompleted, 7, WallClock.UtcNow.AddHours(5.5), WallClock.UtcNow.AddDays(4.3)));
    }

    /// <summary>
    /// Each wanted screen is drawn once in each language, and each time in a game of its own, so
    /// two languages and ten screens start twenty games.
    /// </summary>
    public static void Draw(ScreenPictures pictures, string season)
    {
        foreach (var language in pictures.Languages)
        {
            foreach (var screen in All.Where(screen => pictures.IsWanted(screen.Name)))
                Draw(pictures, season, screen, language);
        }
    }

    private static void DueOn(RunningGame game, int day)
    {
        Preferences.SetInt("ncg-ngs-session-id", 1); // the first run gives none
        // The day before counts as claimed, which makes the given day the next one due: day 4
        // stores 3, and day 1 stores 0, as for a player who has claimed nothing.
        game.Prefs.ClaimedDailyBonusDay = day - 1;
    }

    /// <summary>
    /// Makes the season current by an event that began yesterday and ends tomorrow. The event must
    /// be in the repository before the content function runs, and that before the dialog is opened.
    /// The screen's name is made from the season, such as HolidayGiftChristmas.
    /// </summary>
    private static GameScreen InSeason(HolidayEventId season) => FromHome($"HolidayGift{season}", "HolidayEventDialog", (navigator, scene) =>
    {
        var application = IZandleApplication.Impl.Instance!;
        application.GetRepositoriesFactory().CreateHolidayEventsRepository()
            .Initialize([new(season, WallClock.Now.AddDays(-1), WallClock.Now.AddDays(1), Enabled: true)]);
        application.GetFunctionsFactory().CreateInitializeHolidayEventContentHolderFunction().Execute();
        navigator.OpenHolidayEventDialog(scene);
    });

    /// <summary>The map of a player who has come to that level.</summary>
    private static GameScreen Journey(string name, int level, int progress, bool completed = false) => new(name, game =>
    {
        // Signing in comes first, then the journey is saved, and only then is the map opened, so
        // that it starts from this save.
        var journeys = game.UntilHome().UntilSignedIn().Application.GetRepositoriesFactory().CreateJourneyRepository();
        // Completed also ends the saved game, whatever the progress: with 100 the last level is
        // done, with 60 the journey is over and the level was not finished.
        var save = Endings.JourneyLevel(level) with { LevelProgress = progress, GameOver = completed };
        // The journey began six days ago and has 4.3 days left, so now lies within it even when it
        // is marked as completed.
        journeys.SaveJourneyEvent(new(WallClock.UtcNow.AddDays(-6), WallClock.UtcNow.AddDays(4.3), started: true, completed, save));
        ZandleNavigator.Instance.OpenJourney();
        game.UntilOpen(JourneyScene.Endpoint);
    });

    /// <summary>
    /// The pages are not made up here: the repository is asked what it tells about a journey that
    /// ended at this level, and each answer is mapped to a page of the dialog.
    /// </summary>
    private static GameScreen JourneyEnd(string name, int level, bool completed) => FromHome(name, "IllustrationsDialog", (navigator, scene) =>
    {
        var application = IZandleApplication.Impl.Instance!;
        var news = application.GetRepositoriesFactory().CreateIllustrationsRepository().GetJourneyResult(level, completed);
        var pages = news.ConvertAll(application.GetPresentationMappersFactory().CreateIllustrationViewModelMapper().Map);
        navigator.OpenIllustrationsDialog(scene, new IllustrationsDialogViewModel.Builder(pages, requestCode: 0).Create());
    });

    private static void Draw(ScreenPictures pictures, string season, GameScreen screen, SystemLanguage language)
    {
        // A game of its own keeps what one screen saved or changed out of the next. Prepare is
        // handed over here and not called later, because it has to act before the game starts.
        using var game = new RunningGame(season: season, prepare: screen.Prepare);
        // Comes before Open, because the recipes build many of their texts while they run and
        // would otherwise use the language set before.
        LocalizationSystem.Instance.SetLanguage(language);
        screen.Open(game);
        pictures.Take(game.Host, screen.Name, language, screen.SecondsToSettle, game.Faults);
        // The source is static and outlives the game, so a clock changed for this screen would
        // still hold for the next one.
        WallClock.Source = TimeProvider.System;
    }
}
