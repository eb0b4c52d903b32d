/*
 * Tests the leaderboard. The theory loads a ranking three times through new presenters, while the
 * road to the server is down, open and down again, and compares what the RankingView recorder was
 * told. The other tests start from Open, which brings a running game to the leaderboard, and then
 * tap the tabs or set the page's content by hand. Open waits until the page has settled, because
 * the tests rely on nothing replacing what they set.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.Presenters;
using Kestrova.Common.Presentation.Presenters.Generic;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Tests.Data.Cloud;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class RankingTests
{
    private static readonly GameResult s_result = new() { PlayedGame = GameId.Draw, ResultState = GameState.Empty, OpponentFirebasePlayerId = "bot-player-01" };

    [Theory]
    [InlineData(LeaderboardPage.Daily)]
    [InlineData(LeaderboardPage.Monthly)]
    [InlineData(LeaderboardPage.General)]
    public void A_ranking_waits_for_the_server_once_and_is_there_without_it_afterwards(LeaderboardPage page)
    {
        using var game = new GameWithServer();
        // Spending, registering and posting a result are each finished before the next begins, and
        // all while the server can be reached. They give the player his place in the ranking.
        game.Await(new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, 100));
        game.Await(new TournamentsRepository().RegisterPlayerInTournaments());
        game.Await(new GameStatisticsRepository().PostGameResult(s_result));

        // Nothing has been loaded yet, so without the server the page can only be empty. After one
        // load with the server, the same trouble must no longer matter.
        game.Road.Trouble = Trouble.Down;
        Assert.Equal(ContentState.Empty, Load().State);
        game.Road.Trouble = Trouble.None;
        var first = Load();
        game.Road.Trouble = Trouble.Down;
        var later = Load();

        Assert.Contains(ContentState.Loading, first.States);
        Assert.Equal((ContentState.Available, ContentState.Available), (first.State, first.PlayersState));
        Assert.Single(first.Players, static player => player.IsMe);
        Assert.Equal(first.Players.Select(static player => player.PlayerId), later.Players.Select(static player => player.PlayerId));
        // The later load must jump straight to the player's own row, without smooth scrolling.
        Assert.Equal((first.Players.FindIndex(static player => player.IsMe), false), later.Scrolls[0]);
        // Null means the view was never told. That is expected for the general ranking, while the
        // daily and monthly ones must say that the player is not left out.
        Assert.Equal(page == LeaderboardPage.General ? null : false, first.IsLeftOut);

        RankingView Load()
        {
            // View and presenter are new for each load, so only what was stored outside them can
            // carry over to the next.
            var view = new RankingView();
            var presenter = new LeaderboardPageFragmentPresenter();
            presenter.AttachView(view);
            game.Await(presenter.LoadData(page));
            // With the server there, the load is over when the page is empty, or when the players
            // are settled and a smooth scroll has come. With the road down there is nothing to
            // wait for, and the view is taken as LoadData left it.
            game.Until(() => view.State == ContentState.Empty || view.PlayersState != ContentState.Loading && view.Scrolls.Exists(static scroll => scroll.Smooth)
                || game.Road.Trouble == Trouble.Down);
            return view;
        }
    }

    [Fact]
    public void Of_hasty_taps_on_the_tabs_the_last_one_decides()
    {
        using var game = Open();
        var tabs = game.Scene<LeaderboardFragmentScene>().Object.GetInChildren<TabButtonView>().ToList();

        // Four taps with no game time asked for in between. The last one is on the second tab, so
        // only that tab may be marked and only the monthly page may be shown.
        game.Host.Tap(tabs[1]).Tap(tabs[2]).Tap(tabs[0]).Tap(tabs[1]).Run(2);

        Assert.Equal([false, true, false], tabs.Select(static tab => tab.SelectedTab.IsActive));
        Assert.Equal(LeaderboardPageFragmentScene.LeaderboardPageMonthlyEndpoint, game.Scene<LeaderboardPageFragmentScene>().Node.Endpoint);
        game.Host.Press(Key.Escape).Until(() => game.Scene<MainMenuScene>().ActivePage == MainMenuPage.Home);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void Wreaths_and_rows_lead_to_their_players_and_an_empty_wreath_nowhere()
    {
        using var game = Open();
        var page = game.Scene<LeaderboardPageFragmentScene>();
        page.SetContentState(ContentState.Available);
        page.SetPlayersContentState(ContentState.Available);
        // Two players are set, so a wreath remains without one.
        page.SetTournamentPlayers([new("a", "", "Ann", "", "", 20, 1, false, []), new("b", "", "Bob", "", "", 10, 2, false, [])]);
        game.Host.Run(0.5f);
        var wreaths = page.Object.GetInChildren<LaurelAvatarView>().ToList();

        // The smallest wreath is taken for the empty one. The tap on it gets a second to show an
        // effect before the row is tapped.
        game.Host.Tap(wreaths.MinBy(static wreath => wreath.Transform.Height)!).Run(1);
        game.Host.Tap(page.Object.GetInChildren<TournamentPlayerItemView>().First(static row => row.Object.IsActiveInHierarchy));

        game.UntilOpen(ProfileDialogScene.Endpoint);
        Assert.Empty(game.Faults);
    }

    [Fact]
    public void A_tournament_that_ends_before_the_players_eyes_says_so_and_makes_room_for_the_next()
    {
        using var game = Open();
        var page = game.Scene<LeaderboardPageFragmentScene>();
        page.SetContentState(ContentState.Available);
        // The end lies half a second ahead, so the test sees the page both before and after the
        // tournament is over.
        page.SetPlayerTournament(PlayerTournamentViewModel.None with { TournamentEndDate = WallClock.UtcNow.AddSeconds(0.5) });
        Assert.DoesNotContain(Counting, Texts());

        game.Host.Until(() => Texts().Contains(Counting));
        // The counting text has to vanish again after the end, which gets at least twelve seconds.
        game.Host.Run(12).Until(() => !Texts().Contains(Counting));

        // Collected anew at each call and only from visible labels, so a text that is merely
        // hidden counts as gone.
        List<string> Texts() =>
            [.. page.Object.GetInChildren<TextLabel>().Where(static label => label.Object.IsActiveInHierarchy).Select(static label => label.Text)];
    }

    private static string Counting => StringId.LeaderboardCountingText.ToText();

    private static RunningBrindle Open()
    {
        var game = new RunningBrindle().UntilHome();
        BrindleNavigator.Instance.OpenMainMenu(MainMenuPage.Leaderboard, withStartNewGameOption: false);
        // Waits for the page's stub to show, so that its own loading does not overwrite what a
        // test sets afterwards.
        game.Host.Run(2).Until(() => game.Scene<LeaderboardPageFragmentScene>().Object.GetInChildren<StubView>().First().Object.IsActiveInHierarchy);
        return game;
    }

    /// <summary>Remembers what a ranking's screen is told.</summary>
    private sealed class RankingView : ILeaderboardPageFragmentContract.ILeaderboardPageFragmentView
    {
        public List<ContentState> States { get; } = [];

        /// <summary>
        /// Throws while no state has been set, so it may be read only after the presenter has
        /// reported one.
        /// </summary>
        public ContentState State => States[^1];

        public ContentState PlayersState { get; private set; }

        public List<TournamentPlayerViewModel> Players { get; private set; } = [];

        /// <summary>
        /// Keeps all scrolls in order, because the test looks at the first one and also searches
        /// for a smooth one.
        /// </summary>
        public List<(int Position, bool Smooth)> Scrolls { get; } = [];

        public bool? IsLeftOut { get; private set; }

        /// <summary>
        /// Fails inside the presenter's call as soon as a tournament is reported that is already
        /// completed.
        /// </summary>
        public void SetPlayerTournament(PlayerTournamentViewModel playerTournament) => Assert.False(playerTournament.IsTournamentCompleted);

        public void SetTournamentPlayers(List<TournamentPlayerViewModel> players) => Players = players;

        public void SetContentState(ContentState contentState) => States.Add(contentState);

        public void SetPlayersContentState(ContentState contentState) => PlayersState = contentState;

        public void OpenPlayerProfile(string playerId)
        {
        }

        public void ScrollToPlayerPosition(int position, bool smoothScroll) => Scrolls.Add((position, smoothScroll));

        public void SetNotInLeaderboardInidicatorVisible(bool visible) => IsLeftOut = visible;
    }
}
