/*
 * Covers the leagues from the mapping of players to list rows up to the pages in a running game.
 * The first three tests call the mapper, the view model and LeaguesModel directly, the last with a
 * repository that fails on purpose. The other two start a server and then the game, and find their
 * way by looking for active views in the scenes. They wait for a condition rather than a fixed
 * time wherever the server has to answer.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Http;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Presentation;

public sealed class LeagueTests
{
    [Fact]
    public void Players_stand_under_the_header_of_their_zone_and_see_what_their_place_wins()
    {
        // The ranges overlap at places 2 and 3, where the first matching award wins: both get 100,
        // while place 4 falls to the second award and gets 50.
        List<Award> awards = [Chips(1, 3, 100), Chips(2, 5, 50)];
        var items = LeagueRecyclerItemModelMapper.Default.Map(
            [Player(1, LeagueZone.Down), Player(2, LeagueZone.Up), Player(3, LeagueZone.Safe), Player(4, LeagueZone.Up), Player(5, LeagueZone.None)], awards);

        // Zones come in the order Up, Safe, Down whatever the order of the players, and within a
        // zone the given order stays, 2 before 4. Player 5 has no zone and gets no row. Single
        // also makes sure that a player has exactly one prize.
        Assert.Equal(
            ["Promotion", "2: 100", "4: 50", "Safe", "3: 100", "Elimination", "1: 100"],
            items.Select(static item => item.LeaguePlayer is { } player ? $"{player.Position}: {player.Prizes.Single().Text}" : $"{item.ZoneVariant}"));
    }

    [Fact]
    public void A_league_is_over_once_its_season_has_ended()
    {
        // A season that ended a second ago is over and one with a minute left is not. Without a
        // league there is nothing to be over, so null gives false.
        Assert.True(Card(TimeSpan.FromSeconds(-1)).IsCompleted);
        Assert.False(Card(TimeSpan.FromMinutes(1)).IsCompleted);
        Assert.False(new PlayerLeagueViewModel(null, null).IsCompleted);

        static PlayerLeagueViewModel Card(TimeSpan left) => new(null, LeagueViewModel.None with { EndDate = WallClock.UtcNow + left });
    }

    [Theory]
    [InlineData(404, true)]
    [InlineData(500, false)]
    public async Task Whoever_has_no_league_yet_sees_an_empty_one_but_a_failure_stays_one(int status, bool isExpected)
    {
        // The status decides: 404 means that the player has no league and becomes an empty one,
        // while 500 has to reach the caller as an HttpException.
        var leagues = new FailingLeagues(status);
        var answer = new LeaguesModel(leagues).GetPlayerLeagueInfo(LoadingMode.Remote);
        if (!isExpected)
        {
            await Assert.ThrowsAsync<HttpException>(() => answer);
            // A failure says nothing about the league, so the stored results must be kept; after a
            // 404 they are deleted.
            Assert.False(leagues.AreResultsDeleted);
            return;
        }

        var league = await answer;
        // The empty league still has a division and a tier to show, Gold 3, but the player does
        // not take part in it.
        Assert.Equal((DivisionType.Gold, 3, false), (league.League.Division, league.League.Tier, league.League.PlayerParticipating));
        Assert.Empty(league.Members);
        Assert.True(leagues.AreResultsDeleted);
    }

    /// <summary>From the card on the first page to the cup, the league and back, as the server knows them.</summary>
    [Fact]
    public void The_cup_leads_to_the_league_and_back()
    {
        using var server = new ServerProcess().Started();
        using var game = new RunningBrindle();
        game.UntilHome();
        var menu = game.Scene<MainMenuScene>();

        // Waits for a card that has finished loading, so that the tap does not hit one still
        // without its data.
        Tap<HomeFragmentScene>(static view => view is TournamentCardView { IsLoading: false });
        UntilPage(MainMenuPage.Tourney);
        Tap<LeagueTourneyFragmentScene>(static view => view is LeagueCardView { IsLoading: false });
        UntilPage(MainMenuPage.League);
        Until<LeagueFragmentScene>(static view => view is PlayerLeagueIconItemView);

        // Back goes one page at a time, from the league to the cup and then home.
        game.Host.Press(Key.Escape).Until(() => menu.ActivePage == MainMenuPage.Tourney).Run(0.5f);
        game.Host.Press(Key.Escape).Until(() => menu.ActivePage == MainMenuPage.Home);
        Assert.Empty(game.Faults);

        void UntilPage(MainMenuPage page) => game.Host.Until(() => menu.ActivePage == page).Run(0.5f);

        void Tap<T>(Predicate<View> isWanted) where T : SceneController => game.Host.Tap(Until<T>(isWanted));

        // Looks the scene up again on each try, because its views may appear while the game runs.
        // Returns the first active view that fits; the null check in the condition is what allows
        // the result to be used without another.
        View Until<T>(Predicate<View> isWanted) where T : SceneController
        {
            View? found = null;
            game.Host.Until(() => (found = game.Scene<T>().Object.GetInChildren<View>().FirstOrDefault(view => view.Object.IsActiveInHierarchy && isWanted(view))) is not null);
            return found!;
        }
    }

    [Theory]
    [InlineData(MainMenuPage.Home)]
    [InlineData(MainMenuPage.Tourney)]
    [InlineData(MainMenuPage.League)]
    [InlineData(MainMenuPage.Profile)]
    public void A_season_that_ends_before_the_players_eyes_makes_room_for_the_next(MainMenuPage page)
    {
        using var server = new ServerProcess().Started();
        using var game = new RunningBrindle();
        game.UntilHome();
        BrindleNavigator.Instance.OpenMainMenu(page, withStartNewGameOption: false);
        // Timers need data from the server, so the page being active is not enough.
        game.Host.Until(() => game.Scene<MainMenuScene>().ActivePage == page && Timers().Any()).Run(1);

        var timer = Timers().First();
        // Brings the end of the season near on the timer itself instead of waiting for the real
        // one.
        timer.SetEndDate(WallClock.UtcNow.AddSeconds(0.3));
        game.Host.Until(() => !Timers().Contains(timer));
        // The same timer object must come back with an end in the future; a view that merely
        // reappears with the old date does not count.
        game.Host.Run(9).Until(() => Timers().Contains(timer) && timer.EndDate > WallClock.UtcNow);

        // Walks the current scene tree on each call. The node of the main menu itself is left out
        // so that timers are taken from the other scenes, nodes without a controller add nothing,
        // and hidden timers are skipped.
        IEnumerable<TimerView> Timers() => SceneManager.Instance.GetHierarchyTree()
            .Where(static node => node.Endpoint != MainMenuScene.Endpoint)
            .SelectMany(static node => node.Controller?.Object.GetInChildren<TimerView>() ?? [])
            .Where(static timer => timer.Object.IsActiveInHierarchy);
    }

    private static LeaguePlayer Player(int position, LeagueZone zone) => new($"{position}", "", "", "", "", false, 0, position, zone);

    /// <summary>
    /// Both ends of the range belong to it: the award from 1 to 3 is won by place 3 too.
    /// </summary>
    private static Award Chips(int from, int to, int amount) => new(new(from, to), [new(null, ScoreType.None, CurrencyId.Chips, amount)]);

    /// <summary>
    /// Fails the one request under test and records whether results were deleted. Asking for the
    /// results throws, so a model that did so would fail the test.
    /// </summary>
    private sealed class FailingLeagues(int status) : ILeaguesRepository
    {
        public bool AreResultsDeleted { get; private set; }

        /// <summary>
        /// Returns a failed task instead of throwing, as a request that fails while it is awaited
        /// would.
        /// </summary>
        public Task<LeagueInfo?> GetPlayerLeagueInfo(LoadingMode loadingMode) => Task.FromException<LeagueInfo?>(new HttpException("", status, ""));

        public Task<List<LeaguePlayer>> GetPlayerLeagueResults(string leagueId, string groupId, int season, LoadingMode loadingMode) => throw new NotSupportedException();

        public List<BaseLeagueInfo> GetLeagues() => [];

        public void DeleteLeagueResults() => AreResultsDeleted = true;
    }
}
