/*
 * Follows players through monthly seasons: tables, cups, lightbulbs and the announcements of what
 * was won. The tests work through one Club, which xUnit creates afresh with the class for each
 * test. A season's prizes reach a player through a page that is open after its end, so the tests
 * move the calendar and then call Visit or wait on an open page. A prize is processed, then
 * announced, and announced again on later visits until it is acknowledged; some tests stop between
 * those steps by passing `seesRewards: false`.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Engine;
using Kestrova.Platform.Cloud;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Tests.Tournaments;

public sealed class SeasonsTests : IDisposable
{
    private readonly Club _club = new();

    [Fact]
    public void Players_through_two_seasons_get_every_prize_once()
    {
        _club.On(3, 1).As("ada").Score(500);
        _club.On(3, 2).As("bob").Score(300);
        Assert.Equal("1:500 2:300*", _club.Visit().Table);
        _club.On(3, 20).As("cyd").Score(400);
        Assert.Equal("1:400*", _club.Visit().Table); // Who comes late does not chase those who began weeks before.
        // On ada's device the latecomer is in the table, although cyd's own table left ada out.
        Assert.Equal("1:500* 2:400 3:300", _club.As("ada").Visit().Table);

        // Without a network the season goes on, and ends on time.
        Assert.Equal("1:500 2:300*", _club.As("bob", isOffline: true).Visit().Table);
        // 300 and 300 make 600. Cyd is missing because bob's device last heard from the cloud
        // before cyd began.
        Assert.Equal("1:600* 2:500", _club.Score(300).Visit().Table);
        Assert.Null(_club.On(4, 1).Visit().Page!.Tournament.Get());

        // One game each wins two cups, and lightbulbs for the places in both tables.
        Assert.Equal((10 + 10, 2, 1), Win("ada"));
        // Ada was asked before bob's second game left his device, so her 500 led both tables; cyd
        // leads the table of the latecomers. First place brings 10 lightbulbs.
        Assert.Equal((10 + 10, 2, 1), Win("cyd"));
        Assert.Equal((10 + 5, 2, 1), Win("bob")); // 600 points are more than anybody's, a game of 300 is the third.
        // A second round of visits brings nothing: the prizes were given and seen in the first.
        foreach (var player in new[] { "ada", "bob", "cyd" })
            Assert.Equal((0, 0, 0), Win(player));

        _club.On(4, 10).As("ada").Score(900);
        _club.As("bob").Score(100);
        _club.As("cyd").Score(50);
        Assert.Equal("1:900 2:100 3:50*", _club.Visit().Table);
        _club.As("ada").Home.Wait(_club.Home.Game.GetAuthorizationService().DeleteAccount("web-client"));
        Assert.Equal("1:100 2:50*", _club.As("cyd").Visit().Table);

        _club.On(5, 1);
        // Second in both tables with 50 points, which brings 5 lightbulbs each.
        Assert.Equal((5 + 5, 2, 1), Win("cyd"));
        Assert.Equal((10 + 10, 2, 1), Win("bob"));
        Assert.Equal((0, 0, 0), Win("ada"));
        foreach (var player in new[] { "bob", "cyd" })
            Assert.Equal((0, 0, 0), Win(player));
    }

    [Fact]
    public void A_prize_is_announced_until_the_player_has_seen_it_on_one_of_their_devices()
    {
        SignIn("phone", new RegisterIdentity("Ada", "ada@example.org", "secret"));
        _club.Score(500);
        _club.On(4, 1).Visit(seesRewards: false);
        SignIn("tablet", new EnterIdentity("ada@example.org", "secret"));
        Assert.Single(_club.Visit(seesRewards: false).Announced);
        // The 5 of a new wallet and 10 for each table make 25; the second device's visit has not
        // paid them again.
        Assert.Equal((25, 2), (_club.Lightbulbs, _club.Cups));

        var page = _club.As("phone").Visit(seesRewards: false).Page!;
        var rewards = Assert.Single(_club.Announced);
        Assert.Equal(["Cups/d7_cup_13_highpoly", "Cups/d7_cup_14_highpoly"], rewards.Illustrations.Select(cup => cup.ImagePath).Order());
        page.LoadTournamentPlayerRewards();
        _club.Home.Settle();
        // Rewards are listed among the player's own only after they have been acknowledged. Below
        // they are four: a cup and lightbulbs for each table.
        Assert.Empty(page.TournamentRewards.Get());

        page.AcknowledgeTournamentPlayerResults();
        page.LoadTournamentPlayerRewards();
        _club.Home.Settle();
        Assert.Equal(4, page.TournamentRewards.Get().Count);
        Assert.Empty(_club.Visit().Announced);
        Assert.Empty(_club.As("tablet").Visit().Announced);
        Assert.Equal((25, 2), (_club.Lightbulbs, _club.Cups));

        void SignIn(string device, IdentityAnswer who) => _club.As(device).Home.SignInWithGoogle(who);
    }

    [Fact]
    public void What_was_won_while_the_player_looked_at_a_prize_is_not_taken_as_seen()
    {
        _club.As("ada").Score(500);
        var page = _club.On(4, 1).Visit(seesRewards: false).Page!;
        // The April game is played and its season ended while the page with the March prize stays
        // open, so a second prize arrives before the first is acknowledged.
        _club.Score(500).On(5, 1);
        page.ProcessTournamentPlayerResults();
        _club.Home.Settle();
        Assert.Equal(2, _club.Announced.Count);

        var unseen = _club.Tournaments.GetTournamentPlayerResultRewards(ZandleTournamentPlayerResultState.Processed, LoadingMode.Local);
        var march = _club.Home.Wait(unseen)[0].Result;
        // Only March is acknowledged, so the next visit still has April to announce.
        _club.Tournaments.AcknowledgeTournamentPlayerResults([march]);
        _club.Home.Settle();
        Assert.Single(_club.Visit().Announced);
    }

    [Fact]
    public void A_season_without_a_cup_ends_with_a_page_that_says_so()
    {
        _club.As("ada").Score(500);
        // Moves the rewards to places 5 to 10, so first place wins none.
        _club.Home.Database.Execute("UPDATE TOURNAMENTS_LEADERBOARDS_REWARDS SET START_PLACE = 5, END_PLACE = 10;");
        var rewards = Assert.Single(_club.On(4, 1).Visit().Announced);
        Assert.True(rewards.IsEmpty);
        Assert.Equal("Tournament/tournament_no_rewards", Assert.Single(rewards.Illustrations).ImagePath);
    }

    [Fact]
    public void A_season_ends_while_its_screen_is_open()
    {
        _club.As("ada").Score(500);
        _club.Now = new(2026, 3, 31, 23, 59, 50, TimeSpan.Zero);
        var page = _club.Visit().Page!;
        Assert.Equal("1:500*", _club.Table);

        // Eleven seconds after 23:59:50 is one second into April. The page is not opened again and
        // has to notice the change itself.
        _club.Now = _club.Now.AddSeconds(11);
        _club.Home.Until(() => page.Tournament.Get()?.ActiveSeason?.Id == "monthly_classic_20260401");
        _club.Home.Until(() => _club.Announced.Count == 1);
        Assert.Equal("", _club.Table);
    }

    [Fact]
    public void A_season_that_ends_without_a_network_is_followed_by_the_next_once_the_network_is_back()
    {
        _club.As("ada").Score(500);
        _club.Now = new(2026, 3, 31, 23, 59, 50, TimeSpan.Zero);
        var page = _club.Visit().Page!;
        _club.Home.Cloud.IsOffline = true;
        _club.Now = _club.Now.AddSeconds(11);
        _club.Home.Until(() => page.Tournament.Get() is null);

        _club.Home.GoOnline();
        _club.Home.Until(() => page.Tournament.Get()?.ActiveSeason?.Id == "monthly_classic_20260401", maxSeconds: 70);
        _club.Home.Until(() => _club.Announced.Count == 1);
    }

    [Fact]
    public void A_game_that_ends_while_the_tables_are_open_counts_at_once()
    {
        _club.As("ada").Score(500).Visit();
        _club.Home.Cloud.IsOffline = true;
        // The save is not awaited and nothing settles, so the open page must have the new score as
        // soon as the call returns: 500 + 70 = 570.
        _ = _club.CreateRepository().SaveTournamentGameStatistics("monthly_classic", new(70, 570, 0, 1, 0, 0, 0, 0, 60, true));
        Assert.Equal("1:570*", _club.Table);
        Assert.Equal(570, _club.Page!.TournamentBestScoreLeaderboard.Get()!.MyUser!.Score);
    }

    [Fact]
    public void A_new_place_is_news_until_the_player_has_seen_it()
    {
        _club.As("ada").Score(500);
        _club.As("bob").Score(900);
        _club.As("cyd").Score(700);
        var page = _club.Visit().Page!;
        // Each pair is the old place, then the present one, for total and best score. Without a
        // seen place the old one is 3, the last of three players.
        Assert.Equal(((3, 2), (3, 2)), News());

        page.HideTournamentLeaderboardNotification(ZandleTournamentLeaderboardId.TotalScore);
        Assert.Equal(((2, 2), (3, 2)), News());
        Assert.False(page.TournamentTotalScoreLeaderboardNotification.Get()!.Active);

        // 700 + 300 = 1000 passes bob's 900 in the total, while cyd's best game is still 700 and
        // second.
        page = _club.As("cyd").Score(300).Visit().Page!;
        Assert.Equal(((2, 1), (3, 2)), News());

        // Unreadable memory counts as no memory: the old place falls back to 3.
        Preferences.SetString("ks-zd-d-r-tournament-player-last-position-data", "{ damaged");
        page = _club.Visit().Page!;
        Assert.Equal(((3, 1), (3, 2)), News());

        ((int, int), (int, int)) News() => (
            Read(page.TournamentTotalScoreLeaderboardNotification.Get()!), Read(page.TournamentBestScoreLeaderboardNotification.Get()!));

        static (int, int) Read(ZandleTournamentLeaderboardNotification news) => (news.OldPlayerPosition, news.CurrentPlayerPosition);
    }

    [Fact]
    public void Nobody_is_made_up_where_real_players_compete()
    {
        var page = _club.As("ada").Score(500).Visit().Page!;
        page.AddTestPlayersToTournament(10);
        _club.Home.Settle();
        Assert.Equal("1:500*", _club.Table);

        _club.Tournaments.IsSandboxTournamentEnabled = true;
        page = _club.Visit().Page!;
        Assert.Equal("sandbox", page.Tournament.Get()!.Id);
        page.AddTestPlayersToTournament(10);
        _club.Home.Settle();
        Assert.Equal(10, page.TournamentTotalScoreLeaderboard.Get()!.BestPlayers.Count);

        _club.Tournaments.IsSandboxTournamentEnabled = false;
        Assert.Equal("1:500*", _club.Visit().Table);
    }

    [Fact]
    public void Of_other_players_a_device_keeps_only_what_the_tables_show()
    {
        _club.As("ada").Score(500).On(4, 1).Visit();
        _club.Score(500);
        _club.As("bob").Score(300).Visit();
        string[] tables = ["WALLETS", "USERS_INVENTORY_ITEMS", "TOURNAMENTS_PLAYERS_RESULTS", "TOURNAMENTS_PLAYERS_REWARDS", "GAMES_SAVES"];
        // The one wallet and the one result are bob's own; what ada won and scored in March stays
        // off his device.
        Assert.Equal([1, 0, 1, 0, 0], tables.Select(_club.Home.Count));
        Assert.Equal("1:500 2:300*", _club.Table);
    }

    public void Dispose() => _club.Dispose();

    /// <summary>The player looks at the game twice: what the visits brought in lightbulbs, cups and announcements.</summary>
    private (long Lightbulbs, int Cups, int Announcements) Win(string player)
    {
        _club.As(player);
        var (lightbulbs, cups) = (_club.Lightbulbs, _club.Cups);
        // Each count is read before the next Visit clears the list; the sum is 1 if the second
        // visit repeats nothing.
        var announcements = _club.Visit().Announced.Count + _club.Visit().Announced.Count;
        return (_club.Lightbulbs - lightbulbs, _club.Cups - cups, announcements);
    }
}
