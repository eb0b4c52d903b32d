/*
 * Checks the users and leaderboard models on top of a household whose players share one cloud that
 * can be taken offline. Play switches to another player and FinishGame gives the current one a
 * score. ReadBest turns the ranking into a short text, and SlowBoards lets a test choose the order
 * in which questions are answered. Loading runs in the background, so the tests call Settle or
 * Wait before they read a model.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Nimbal.Tests;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Interactors.Models;
using Kestrova.Zandle.Presentation.DI;

namespace Kestrova.Zandle.Tests.Domain;

public sealed class PlayersTests : IDisposable
{
    private readonly Household _home = Household.Playing();
    private readonly ZandleDataMappersFactory _mappers = new();

    [Fact]
    public void The_best_of_all_time_are_the_players_of_this_cloud()
    {
        _home.FinishGame(500);
        _home.Play("bob");
        _home.FinishGame(900);
        // The star marks the row of the player who is asking, here bob.
        Assert.Equal("900* 500", ReadBest());

        _home.Play("cyd");
        _home.FinishGame(700);
        Assert.Equal("900 700* 500", ReadBest());
        _home.Cloud.IsOffline = true;
        _home.FinishGame(950);
        // Without a network cyd's own 950 replaces the 700 at once, and the others stay as they
        // were last known.
        Assert.Equal("950* 900 500", ReadBest());

        _home.Play("bob");
        _home.Wait(_home.Game.GetAuthorizationService().DeleteAccount("web-client"));
        _home.Play("cyd");
        // With his account gone, bob's 900 must leave the ranking that cyd sees.
        Assert.Equal("950* 500", ReadBest());
    }

    [Fact]
    public void Who_signs_out_is_somebody_else_at_once_even_without_a_network()
    {
        _home.FinishGame(500);
        var auth = new NimbalAuthRepository<ZandleUser>(_mappers.CreateNimbalUserMapper(), _home.Game);
        using var players = new ZandleUsersModel(auth, new NimbalUsersRepository<ZandleUser>(_mappers.CreateNimbalUserMapper(), _home.Game));
        players.Initialize();
        players.LoadMyUser();
        _home.Settle();
        var before = players.MyUser.Get()!;
        Assert.Equal(500, before.GameStatistics.Classic.MaxScore);

        _home.Cloud.IsOffline = true;
        _home.Wait(auth.Logout());
        _home.Settle();
        // Signing out offline must still leave a user in place, one with a new id and a score of
        // 0, while the former one can be found locally by id.
        Assert.NotEqual(before.Id, players.MyUser.Get()!.Id);
        Assert.Equal(0, players.MyUser.Get()!.GameStatistics.Classic.MaxScore);
        Assert.Equal(before.Name, _home.Wait(players.GetUser(LoadingMode.Local, before.Id))!.Name);
        Assert.Null(_home.Wait(players.GetUser(LoadingMode.Remote, "nobody")));
    }

    [Fact]
    public void A_ranking_that_comes_after_the_player_changed_is_not_shown()
    {
        var boards = new SlowBoards();
        var model = new ZandleLeaderboardModel(boards);
        // Asks twice, which leaves two open questions: 0 is the older and 1 the newer. They are
        // answered in reverse below.
        model.Initialize();
        model.Initialize();

        boards.Answer(1, score: 900);
        _home.Settle();
        Assert.Equal(900, model.Leaderboard.Get()!.MyUser.Score);
        // This answer belongs to a question that the second Initialize has replaced, so 900 must
        // stay.
        boards.Answer(0, score: 500);
        _home.Settle();
        Assert.Equal(900, model.Leaderboard.Get()!.MyUser.Score);
    }

    public void Dispose() => _home.Dispose();

    /// <summary>
    /// Builds a new model for each reading, so no ranking is carried over in the model itself.
    /// Players with a score of 0 are left out of the text.
    /// </summary>
    private string ReadBest()
    {
        var model = new ZandleLeaderboardModel(new NimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int>(
            _mappers.CreateLeaderboardUserMapper(), _mappers.CreateLeaderboardFormMapper(), _home.Game));
        model.Initialize();
        _home.Settle();
        var board = model.Leaderboard.Get()!;
        return string.Join(' ', board.BestPlayers.Where(row => row.Score > 0).Select(row => $"{row.Score}{(row == board.MyUser ? "*" : "")}"));
    }

    /// <summary>Answers each question when the test says so.</summary>
    private sealed class SlowBoards : INimbalLeaderboardRepository<ZandleLeaderboardProperties, ZandleUser, int>
    {
        private readonly List<TaskCompletionSource<NimbalLeaderboard<ZandleUser, int>>> _questions = [];

        /// <summary>
        /// The task stays open until Answer completes it, and questions are numbered in the order
        /// they were asked.
        /// </summary>
        public Task<NimbalLeaderboard<ZandleUser, int>> GetLeaderboard(ZandleLeaderboardProperties properties, LoadingMode loadingMode)
        {
            _questions.Add(new());
            return _questions[^1].Task;
        }

        /// <summary>
        /// Works once for a question already asked: an unknown number or a second answer throws.
        /// The user is null because the test reads only the score.
        /// </summary>
        public void Answer(int question, int score)
        {
            var player = new NimbalLeaderboardUser<ZandleUser, int>(null!, score, 1);
            _questions[question].SetResult(new([player], player, true));
        }
    }
}
