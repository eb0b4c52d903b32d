/*
 * Follows finished games from the repositories to a server and back: into the rankings, the
 * statistics and the balance. Each test has its own GameWithServer, whose Road can disturb the
 * traffic between the two. A win here needs a stake first and then enough time on the server's
 * clock, so the tests spend chips, move the clock and only then post the result. Remote reads
 * fetch and store, and Local reads show what was stored.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Domain.Entities.Game;
using TravellingClock = Kestrova.Brindle.Server.Tests.TravellingClock;

namespace Kestrova.Common.Tests.Data.Cloud;

public sealed class CompetitionTests
{
    /// <summary>
    /// The rankings count FinalGameScore, 300, and not the 150 of GameScore. The 95.9 seconds serve
    /// twice: the server wants that much time to have passed since the stake, and the statistics
    /// show 95 whole seconds.
    /// </summary>
    private static readonly GameResult s_win = new()
    {
        PlayedGame = GameId.AllFives,
        ResultState = GameState.Empty,
        IsWin = true,
        GameScore = 150,
        FinalGameScore = 300,
        TotalRouns = 4,
        RoundsWon = 3,
        GameDuration = TimeSpan.FromSeconds(95.9),
        OpponentFirebasePlayerId = "bot-player-01",
    };

    [Fact]
    public void A_won_game_counts_in_all_rankings_and_each_is_readable_without_the_server()
    {
        TravellingClock clock = new();
        using var game = new GameWithServer(clock);
        LeaguesRepository leagues = new();
        LeaderboardRepository leaderboard = new();
        TournamentsRepository tournaments = new();
        // Nothing was loaded yet, so a local read has no league to show.
        Assert.Null(leagues.GetPlayerLeagueInfo(LoadingMode.Local).Result);

        game.Await(new BalanceRepository().SpendPlayerBalance(CurrencyId.Chips, 100));
        // Two minutes are more than the 95.9 seconds that the game claims to have lasted.
        clock.Wait(TimeSpan.FromMinutes(2));
        Assert.True(game.Await(tournaments.RegisterPlayerInTournaments()));
        Assert.True(game.Await(new GameStatisticsRepository().PostGameResult(s_win)));
        // The id, group and season in this answer are needed to ask for the league's table.
        var league = game.Await(leagues.GetPlayerLeagueInfo(LoadingMode.Remote))!;
        game.Await(leagues.GetPlayerLeagueResults(league.Id, league.GroupId, league.Season, LoadingMode.Remote));
        game.Await(leaderboard.GetLeaderboardPlayers(LoadingMode.Remote));
        var weekly = game.Await(tournaments.GetPlayerTournamentInfo(LoadingMode.Remote, TournamentClass.Weekly))!;
        game.Await(tournaments.GetTournamentPlayers(LoadingMode.Remote, weekly.Tournament.Id));

        // From here on the server can't be reached, so what the local reads return must have been
        // stored by the remote ones above.
        game.Road.Trouble = Trouble.Down;
        // Result is read without driving the host, so a local read must not depend on the host to
        // finish.
        league = leagues.GetPlayerLeagueInfo(LoadingMode.Local).Result!;
        weekly = tournaments.GetPlayerTournamentInfo(LoadingMode.Local, TournamentClass.Weekly).Result!;
        Assert.True(league is { PlayerParticipating: true, Awards.Count: > 0 });
        Assert.True(weekly.Tournament.Awards.Count > 0);
        Assert.Null(tournaments.GetPlayerTournamentInfo(LoadingMode.Local, TournamentClass.Undefined).Result);
        Assert.Equal(300, weekly.Player!.Score);
        // A local read finds the stored table even with empty ids and season 0.
        Assert.Equal(300, Mine(leagues.GetPlayerLeagueResults("", "", 0, LoadingMode.Local).Result).Score);
        Assert.Equal(300, Mine(leaderboard.GetLeaderboardPlayers(LoadingMode.Local).Result).Score);
        Assert.Equal(300, Mine(tournaments.GetTournamentPlayers(LoadingMode.Local, weekly.Tournament.Id).Result).Score);
        Assert.Equal(20, leagues.GetPlayerLeagueResults("", "", 0, LoadingMode.Local).Result.Count);
        Assert.Equal(100, tournaments.GetTournamentPlayers(LoadingMode.Local, weekly.Tournament.Id).Result.Count);
        // The length isn't fixed here; both 100 and 111 still pass.
        Assert.InRange(leaderboard.GetLeaderboardPlayers(LoadingMode.Local).Result.Count, 100, 111);
        // Without a server a remote read throws, whereas the registration below reports false.
        Assert.ThrowsAny<Exception>(() => game.Await(leaderboard.GetLeaderboardPlayers(LoadingMode.Remote)));
        Assert.False(game.Await(tournaments.RegisterPlayerInTournaments()));
    }

    [Fact]
    public void A_ranking_shows_new_names_and_leaves_out_who_has_no_id()
    {
        using var game = new GameWithServer();
        TournamentsRepository tournaments = new();
        LeaguesRepository leagues = new();
        game.Await(tournaments.RegisterPlayerInTournaments());
        var league = game.Await(leagues.GetPlayerLeagueInfo(LoadingMode.Remote))!;
        var members = game.Await(leagues.GetPlayerLeagueResults(league.Id, league.GroupId, league.Season, LoadingMode.Remote));
        var tournament = game.Await(tournaments.GetPlayerTournamentInfo(LoadingMode.Remote, TournamentClass.League))!.Tournament;
        var table = game.Await(tournaments.GetTournamentPlayers(LoadingMode.Remote, tournament.Id));

        // Both tables are drawn by lot: not everybody sits in both.
        var rival = members.First(member => !member.IsMe && table.Exists(player => player.Id == member.Id));
        // Must be another player than the rival: the row without an id is dropped, and the rival's
        // new name would be lost with it.
        var nobody = table.First(player => !player.IsMe && player.Id != rival.Id);

        // Changes the text of the answer on its way. The quotation marks belong to the search, so
        // a longer name that merely contains the rival's stays whole.
        game.Road.Rewrite = answer => answer.Replace($"\"{rival.Nickname}\"", "\"Somebody\"").Replace($"\"playerId\":\"{nobody.Id}\"", "\"playerId\":null");
        Assert.Equal(table.Count - 1, game.Await(tournaments.GetTournamentPlayers(LoadingMode.Remote, tournament.Id)).Count);

        // The new name came with the tournament's table, yet the league's stored table has to show
        // it without being loaded again.
        var shown = leagues.GetPlayerLeagueResults("", "", 0, LoadingMode.Local).Result;
        Assert.Equal("Somebody", shown.Single(player => player.Id == rival.Id).Nickname);
    }

    [Theory]
    [InlineData(Trouble.Down)]
    [InlineData(Trouble.LostAnswer)]
    [InlineData(Trouble.Nonsense)]
    internal void A_result_that_the_server_did_not_confirm_is_sent_again_and_counts_once(Trouble trouble)
    {
        TravellingClock clock = new();
        using var game = new GameWithServer(clock);
        GameStatisticsRepository statistics = new();
        BalanceRepository balance = new();
        game.Await(balance.SpendPlayerBalance(CurrencyId.Chips, 100));
        clock.Wait(TimeSpan.FromMinutes(2));

        game.Road.Trouble = trouble;
        // Whatever the trouble, the post reports false instead of throwing, and the result is kept
        // for later.
        Assert.False(game.Await(statistics.PostGameResult(s_win)));
        game.Road.Trouble = Trouble.None;
        // Nothing here posts the result again, so the kept one has to go out with these requests.
        // The lines checked below come from the second.
        game.Await(statistics.GetGameStatistics(LoadingMode.Remote, null));
        var lines = game.Await(statistics.GetGameStatistics(LoadingMode.Remote, null));

        // GamesPlayed would be 2 if a result whose answer got lost were counted again when it is
        // repeated.
        Assert.Single(lines, static line => line is
        {
            StatisticsType: GameStatisticsType.AllFives,
            GamesPlayed: 1,
            GamesWon: 1,
            RoundsWon: 3,
            TimeInGame.TotalSeconds: 95,
        });
        // 1000 chips at the start, less the stake of 100, plus 200 for the win, make 1100. The
        // stored balance may follow later, so the test waits for it.
        game.Until(() => balance.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) == 1000 - 100 + 200);
    }

    [Fact]
    public void A_result_that_the_server_believes_only_later_holds_up_no_other()
    {
        TravellingClock clock = new();
        using var game = new GameWithServer(clock);
        GameStatisticsRepository statistics = new();
        BalanceRepository balance = new();
        game.Await(balance.SpendPlayerBalance(CurrencyId.Chips, 100, "early"));
        clock.Wait(TimeSpan.FromSeconds(50));
        // Only 50 seconds have passed since the stake, too few for a game of 95.9 seconds. Stake
        // and result carry the same "early".
        Assert.False(game.Await(statistics.PostGameResult(s_win, "early")));

        // Claims no duration and no win, and must be confirmed although the earlier result still
        // waits.
        Assert.True(game.Await(statistics.PostGameResult(new() { PlayedGame = GameId.Draw, ResultState = GameState.Empty })));
        // Makes 110 seconds since the stake, so the kept result is now believed and pays its 200
        // chips.
        clock.Wait(TimeSpan.FromMinutes(1));
        game.Await(statistics.GetGameStatistics(LoadingMode.Remote, null));

        game.Until(() => balance.GetPlayerBalance().GetCurrencyAmount(CurrencyId.Chips) == 1000 - 100 + 200);
    }

    /// <summary>
    /// Signed 32-bit Unix seconds end in January 2038; a date squeezed into them could not come
    /// back as 2051.
    /// </summary>
    [Fact]
    public void Dates_after_2038_arrive_whole()
    {
        using var game = new GameWithServer(new LaterClock());

        var league = game.Await(new LeaguesRepository().GetPlayerLeagueInfo(LoadingMode.Remote))!;
        var profile = game.Await(new PlayersRepository().GetPlayerProfile(LoadingMode.Remote, null))!;
        MiniGamesRepository miniGames = new();
        // Taking the chips first makes the server set AvailableAt from its own clock.
        game.Await(miniGames.PlayMiniGame(MiniGameId.FreeChips, CurrencyId.None, 0, null));
        var freeChips = game.Await(miniGames.GetMiniGame(LoadingMode.Remote, MiniGameId.FreeChips))!;

        Assert.Equal([2051, 2051, 2051], [league.SeasonStart.Year, profile.CreatedAt.Year, freeChips.AvailableAt.Year]);
    }

    /// <summary>
    /// Fails unless exactly one row belongs to the player, so a missing or doubled row is noticed
    /// too.
    /// </summary>
    private static T Mine<T>(List<T> players) where T : Player => Assert.Single(players, static player => player.IsMe);

    private sealed class LaterClock : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => new(2051, 6, 15, 12, 0, 0, TimeSpan.Zero);
    }
}
