/*
 * Lists the screens by name, each with the code that leads a new game to it, and takes their
 * pictures in the wanted languages. Draw starts a game for each picture, sets language and theme,
 * runs the entry's Open and then hands the host to ScreenPictures together with the settling time.
 * The private helpers share one pattern: wait for home, prepare data, navigate, then wait for the
 * endpoint. Data comes before navigation because a dialog may read it while it opens. OpenHome
 * also serves the other screen classes as the signed-in starting point.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Presentation;
using Kestrova.Common.Tests.Presentation.Table;
using Kestrova.Core.Environment;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Localizations;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using CurrencyId = Kestrova.Core.Cloud.Data.Constants.CurrencyId;

namespace Kestrova.Gallery;

/// <summary>Every screen and dialog of the tile game, and the way there from a running game.</summary>
internal static class BrindleScreens
{
    /// <summary>
    /// The list is built once, but its delegates run only when Draw reaches them, in this order.
    /// The name is what the filter sees and what the picture is taken under, so two entries should
    /// not share one. The spread elements add one entry per application style, named after it. A
    /// settling time below the default 1.5 seconds takes the picture earlier: TableScore is caught
    /// after 0.1 seconds, WheelSpinning after 0.7.
    /// </summary>
    private static IReadOnlyList<Screen> All { get; } =
    [
        new("Launcher", OpenLauncher) { SecondsToSettle = 0.4f },
        new("Home", static game => OpenHome(game, chips: 12_450)),
        new("HomeCup", static game =>
        {
            OpenHome(game, chips: 12_450);
            LeagueScreens.CupOnHome(game);
        }),
        new("HomeGameWaiting", OpenHomeWithGame),
        new("League", LeagueScreens.Available),
        new("LeagueNotJoined", LeagueScreens.NotJoined),
        new("LeagueEnded", LeagueScreens.Ended),
        new("LeagueNotLoaded", LeagueScreens.NotLoaded),
        new("LeagueCup", LeagueScreens.Cup),
        new("HomeUnsigned", static game => game.UntilHome()),
        new("HomeCloseHint", static game => game.UntilHome().Host.Press(Key.Escape)) { SecondsToSettle = 0.8f },
        new("Shop", ShopScreens.Page),
        new("ShopNotLoaded", ShopScreens.PageNotLoaded),
        new("ChipsShort", ShopScreens.Dialog),
        new("ChipsShortLoading", ShopScreens.DialogLoading),
        new("ChipsShortNotLoaded", ShopScreens.DialogNotLoaded),
        new("ChipsShortChoice", ShopScreens.NotEnoughBalance),
        new("BuyTiles", ShopScreens.BuyTiles),
        new("BuyTheme", ShopScreens.BuyTheme),
        new("OneMoreGame", OpenOneMoreGame),
        new("LobbyPage", LobbyScreens.Page),
        new("LobbyInvite", LobbyScreens.Invite),
        new("LobbyChat", LobbyScreens.Chat),
        new("LobbyGuest", LobbyScreens.Guest),
        new("LobbyEnded", LobbyScreens.Ended),
        new("LobbyOffline", LobbyScreens.Offline),
        new("LobbySettings", LobbyScreens.Settings),
        new("Profile", ProfileScreens.Page),
        new("ProfileBelow", ProfileScreens.PageBelow),
        new("ProfileUnsigned", ProfileScreens.PageUnsigned),
        new("ProfileEditor", ProfileScreens.Editor),
        new("ProfileEditorLinked", ProfileScreens.EditorLinked),
        new("ProfileEditorUnsaved", ProfileScreens.EditorUnsaved),
        new("Leaderboard", RankingScreens.Daily),
        new("LeaderboardNotJoined", RankingScreens.NotJoined),
        new("LeaderboardFewPlayers", RankingScreens.FewPlayers),
        new("LeaderboardAllTime", RankingScreens.AllTime),
        new("LeaderboardEmpty", RankingScreens.Empty),
        new("StylesTiles", StyleScreens.Tiles),
        new("StylesTilesBelow", StyleScreens.TilesBelow),
        new("StylesApp", StyleScreens.Application),
        new("StylesAppBelow", StyleScreens.ApplicationBelow),
        new("StylesNotLoaded", StyleScreens.NotLoaded),
        .. StyleId.Application.Values.Select(static style => new Screen($"StyleIs{style}", game => StyleScreens.Wear(game, style))),
        new("ProfileCards", ProfileScreens.Cards),
        new("Matchmaking", LobbyScreens.Searching),
        new("MatchmakingFound", LobbyScreens.Found),
        new("MatchmakingLost", LobbyScreens.Lost),
        new("Wheel", WheelScreens.Free),
        new("WheelSpinning", WheelScreens.Spinning) { SecondsToSettle = 0.7f },
        new("WheelPaid", WheelScreens.Paid),
        new("WheelAd", WheelScreens.Ad),
        new("WheelWaitingForAd", WheelScreens.WaitingForAd),
        new("WheelBigWin", WheelScreens.BigWin),
        new("TableStart", TableScreens.Start) { SecondsToSettle = 0.4f },
        new("TablePins", TableScreens.Pins) { SecondsToSettle = 0.4f },
        new("TableBoneyard", TableScreens.Boneyard) { SecondsToSettle = 0.4f },
        new("TableOpponent", TableScreens.OpponentsTurn) { SecondsToSettle = 0.2f },
        new("TableScore", TableScreens.Score) { SecondsToSettle = 0.1f },
        new("TableRoundEnd", TableScreens.RoundEnd) { SecondsToSettle = 0.2f },
        new("TableDrag", TableScreens.Drag) { SecondsToSettle = 0.1f },
        .. StyleId.Application.Values.Select(static style => new Screen($"BannerIs{style}", game => TableScreens.Banner(game, style))),
        new("AdForReward", TableScreens.Ad) { SecondsToSettle = 2 },
        new("TableChat", TableScreens.Chat) { SecondsToSettle = 0.4f },
        new("TableTalk", TableScreens.Talk) { SecondsToSettle = 0.4f },
        new("TableFriendAway", TableScreens.FriendAway) { SecondsToSettle = 0.4f },
        new("TablePlayerCard", static game => TableScreens.PlayerCard(game, me: true)),
        new("TableOpponentCard", static game => TableScreens.PlayerCard(game, me: false)),
        new("TableBotCard", TableScreens.BotCard),
        new("TableQuit", TableScreens.Quit),
        new("RoundResult", TableScreens.RoundResult) { SecondsToSettle = 0.6f },
        new("GameWon", static game => TableScreens.Result(game, isWin: true)),
        new("GameLost", static game => TableScreens.Result(game, isWin: false)),
        new("GameRounds", TableScreens.AllRounds),
        new("Achievements", AwardScreens.Achievements),
        new("AchievementsEmpty", AwardScreens.NoAchievements),
        new("Achievement", AwardScreens.OneAchievement),
        new("Jackpot", JackpotScreens.Ready),
        new("JackpotFalling", JackpotScreens.Falling) { SecondsToSettle = 1.2f },
        new("JackpotPrize", JackpotScreens.Usual) { SecondsToSettle = 2.8f },
        new("JackpotWon", JackpotScreens.Jackpot) { SecondsToSettle = 2.4f },
        new("JackpotOffline", JackpotScreens.Offline),
        new("MiniGames", CardScreens.Offer),
        new("MiniGamesLoading", CardScreens.OfferLoading),
        new("MiniGamesNotLoaded", CardScreens.OfferNotLoaded),
        new("CardsOffline", CardScreens.Offline),
        new("CardsWaiting", CardScreens.Waiting),
        new("CardsChoice", CardScreens.Choice),
        new("CardsResult", static game => CardScreens.Result(game, picked: 1)),
        new("CardsResultLeft", static game => CardScreens.Result(game, picked: 0)),
        new("Settings", OpenSettings),
        new("SettingsBelow", static game => OpenSettingsOfMenu(game, linesDown: 40)),
        new("SettingsLanguage", static game => OpenSettingsOfMenu(game, linesDown: 0)),
        new("SettingsGameMode", static game =>
        {
            OpenSettingsOfMenu(game, linesDown: 0);
            // Calls the presenter's click handler directly, so the row need not be in view; the
            // settings dialog must already be open, as its scene is looked up here.
            game.Scene<SettingsDialogScene>().Presenter.OnBtnGameModeClick();
            game.UntilOpen(ChoicesDialogScene.Endpoint);
        }),
        new("SettingsAddress", static game =>
        {
            // Has to be false before the click: the link then ends in the address dialog that is
            // awaited below, not in another program.
            game.Host.HasPrograms = false;
            OpenSettingsOfMenu(game, linesDown: 0);
            game.Scene<SettingsDialogScene>().Presenter.OnBtnTermsOfUseClick();
            game.UntilOpen(AddressDialogScene.Endpoint);
        }),
        new("Rules", static game => OverHome(
            game, InfoDialogScene.Endpoint, static () => BrindleNavigator.Instance.OpenInfoDialg(new BrindleApplicationInfoModel().GetBrindleRules()))),
        new("About", static game => OverHome(game, AboutDialogScene.Endpoint, static () => BrindleNavigator.Instance.OpenAboutDialog())),
        new("InternalSettings", static game => OpenInternalSettings(game, linesDown: 0)),
        new("InternalSettingsBelow", static game => OpenInternalSettings(game, linesDown: 40)),
        new("InboxNotification", PlayerScreens.Notification),
        new("InboxTournament", PlayerScreens.Tournament),
        new("InboxLeague", PlayerScreens.League),
        new("InboxMission", PlayerScreens.Mission),
        new("PlayerProfile", PlayerScreens.Profile),
        new("PlayerProfileUnknown", PlayerScreens.ProfileEmpty),
        new("WhoAreYou", static game => OverHome(game, WhoAreYouDialogScene.Endpoint, static () => BrindleNavigator.Instance.OpenWhoAreYouDialog())),
        new("SignIn", static game => OverHome(game, IdentityDialogScene.Endpoint, static () => CloudPlatform.Device.IdentityDialog.Ask(new(CloudProviders.Facebook, [])))),
        new("SeatTaken", static game => OverHome(game, MessageBoxDialogScene.Endpoint, LoseSeat)),
        new("RateApp", static game => OverHome(game, RateAppDialogScene.Endpoint, static () => BrindleNavigator.Instance.OpenRateApp())),
    ];

    /// <param name="theme">The look of the app; empty for that of a new player.</param>
    public static void Draw(ScreenPictures pictures, string theme)
    {
        // Pictures come out grouped by language: two languages and three wanted screens give six
        // games, the first three in the first language.
        foreach (var language in pictures.Languages)
        {
            // The name is checked before a game is started, so an unwanted screen costs no start.
            foreach (var screen in All.Where(screen => pictures.IsWanted(screen.Name)))
            {
                // Disposed at the end of each pass, even if Open throws. An entry must therefore
                // prepare all it needs itself and not count on what an earlier one opened.
                using var game = new RunningBrindle();
                // Comes before Open because some screens pick their sample texts by the active
                // language while they write their rows, as AwardScreens does.
                LocalizationSystem.Instance.SetLanguage(language);
                // An empty theme writes nothing, which leaves the setting as the new game has it;
                // any other is stored as a deliberate choice, not as the default.
                if (theme.Length > 0)
                    new BrindleSettingsRepository().ActiveApplicationStyle().Set(new(theme, isDefaultValue: false));
                screen.Open(game);
                // Open has only brought the screen up; the settling time is handed on here. The
                // game's faults go along, so they reach the code that handles this picture.
                pictures.Take(game.Host, screen.Name, language, screen.SecondsToSettle, game.Faults);
            }
        }
    }

    /// <summary>
    /// Makes home look like that of a known player with the given chips and always 6 tickets. The
    /// rows are written after home is up, so the page has to be told of them at the end.
    /// </summary>
    internal static void OpenHome(RunningBrindle game, int chips)
    {
        game.UntilHome();
        // Player and currencies go in ahead of the balances, whose rows name both by id.
        // InsertOrIgnore lets a player row that is already there stand.
        CommonDatabase.Players.InsertOrIgnore(ClientData.PlayerId, ClientData.UserId);
        CommonDatabase.Currency.InsertCurrencies([CurrencyId.Chips, CurrencyId.Tickets]);
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CurrencyId.Chips, chips));
        CommonDatabase.Balance.InsertPlayerBalance(new PlayerBalanceEntry(ClientData.PlayerId, CurrencyId.Tickets, 6));
        // Sent once, after both balances are in, so that a listener reading now finds chips and
        // tickets together.
        CommonDatabase.Balance.NotifyDataSetChanged();
    }

    private static void OpenHomeWithGame(RunningBrindle game)
    {
        // Only 40 chips here, against 12,450 on the plain home screen, so a small balance is
        // pictured as well.
        OpenHome(game, chips: 40);
        LeagueScreens.CupOnHome(game);
        var draw = new BrindleGamesModel().GetBrindleGame(BrindleGameId.Draw)!;
        // The scene is told directly to show a running game; no game is started for it. The model
        // has to know the Draw game, since its result is used without a null check.
        game.Scene<HomeFragmentScene>().ShowRunningGame(BrindleGameViewModelMapper.Default.Map(draw), "Jonas");
    }

    /// <summary>Without an answer from the cloud the start takes its time.</summary>
    private static void OpenLauncher(RunningBrindle game)
    {
        // A day is far longer than the wait for the launcher and its picture. It must be set
        // before the first wait, because the start goes on while the game runs.
        CloudPlatform.Device.Conditions.Delay = TimeSpan.FromDays(1);
        game.UntilOpen(LauncherDialogScene.Endpoint);
    }

    private static void OpenOneMoreGame(RunningBrindle game)
    {
        OpenHome(game, chips: 12_450);
        // Stored before the menu is initialized again below, so that the last game is known when
        // the option to start a new one is asked for.
        new SessionDataModel().LastPlayedGame().Set(BrindleGameId.Draw);
        var menu = game.Scene<MainMenuScene>();
        LeagueScreens.Cup(game);
        // The menu was fetched before the cup was set up, and the call is posted to it, not made
        // on the spot. Initializing it again with the option switched on is what sets this screen
        // apart from the usual menu.
        menu.Post(() => menu.Presenter.Initialize(withStartNewGameOption: true));
    }

    /// <summary>
    /// Raises the notice through a source of its own, without a server. Follow comes before Accept
    /// so that the notice is already listening when the event is fired.
    /// </summary>
    private static void LoseSeat()
    {
        var seat = new EventsSource();
        SeatTakenNotice.Follow(seat);
        seat.Accept();
    }

    /// <summary>
    /// Shared way to a dialog that needs no data: the action runs only once home is up. The
    /// endpoint must belong to the dialog the action opens, as the last wait looks for that one
    /// alone.
    /// </summary>
    private static void OverHome(RunningBrindle game, string endpoint, Action open)
    {
        game.UntilHome();
        open();
        game.UntilOpen(endpoint);
    }

    private static void OpenInternalSettings(RunningBrindle game, int linesDown)
    {
        game.UntilHome();
        // Both mini games need their rows before the dialog is opened, so that it can find them.
        // The ids must be ones the mapper knows, because its result is taken as not null.
        foreach (var miniGame in (MiniGameId[])[MiniGameId.AdGame, MiniGameId.Jackpot])
            CommonDatabase.MiniGames.InsertMiniGame(new(CloudNames.MiniGameIdQueryMapper.Map(miniGame)!, 0));
        BrindleNavigator.Instance.OpenInternalSettingsDialog();
        game.UntilOpen(InternalSettingsDialogScene.Endpoint);
        // Single throws unless the dialog holds exactly one scroll view, so a second one added
        // there breaks this screen.
        var list = game.Scene<InternalSettingsDialogScene>().Object.GetInChildren<ScrollRectEx>().Single();
        // The list may exist before it is shown, so its activity is awaited and half a second
        // added before the wheel turns over its centre. The sign is flipped: 40 lines down become
        // -40, and 0 turns nothing.
        game.Host.Until(() => list.Object.IsActiveInHierarchy).Run(0.5f).Wheel(list.Transform.WorldRect.Center, -linesDown);
    }

    /// <summary>
    /// Shows the settings over a table, with the game scene as their owner, whereas
    /// OpenSettingsOfMenu opens them from the main menu.
    /// </summary>
    private static void OpenSettings(RunningBrindle game)
    {
        game.UntilHome();
        // The table has to be laid before the game is opened, since opening it is what needs one.
        // The two seconds that follow let the game scene run before the dialog covers it.
        BotTable.Lay(game.Host, BrindleGameId.AllFives);
        BrindleNavigator.Instance.OpenGame();
        game.UntilOpen(GameScene.Endpoint).Host.Run(2);
        BrindleNavigator.Instance.OpenSettingsDialog(game.Scene<GameScene>(), new(isCloseGameAvailable: false));
        game.UntilOpen(SettingsDialogScene.Endpoint);
    }

    private static void OpenSettingsOfMenu(RunningBrindle game, int linesDown)
    {
        game.UntilHome();
        game.Application.GetInteractorsFactory().CreateLocalizationModel().RequestChangeLanguage(SystemLanguage.Russian);
        BrindleNavigator.Instance.OpenSettingsDialog(game.Scene<MainMenuScene>(), new(isCloseGameAvailable: true));
        game.UntilOpen(SettingsDialogScene.Endpoint);
        var scroll = game.Scene<SettingsDialogScene>().Object.GetInChildren<ScrollRectEx>().Single();
        // Turns the wheel over the middle of the only scroll view. Callers that go on to press
        // something pass 0 and leave the list where it opened.
        game.Host.Wheel(scroll.Transform.WorldRect.Center, -linesDown);
    }

    /// <summary>
    /// Open must return with the screen already up, since Draw waits for nothing but the settling
    /// time afterwards. That time can be set only while an entry is created.
    /// </summary>
    private sealed record Screen(string Name, Action<RunningBrindle> Open)
    {
        /// <summary>How long it is looked at before its picture is taken.</summary>
        public float SecondsToSettle { get; init; } = 1.5f;
    }
}
