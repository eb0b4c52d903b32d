/*
 * Follows the handler of a match from the charge to the result, with MatchServices recording what
 * was paid, posted and reported. The constructor connects the match's players and events to the
 * handler, and Play runs a whole match through it. A result is posted when the match has ended and
 * its charge has been answered; FinishGame then hands it to the listeners of OnFinishGame. Some
 * tests skip the match and give the handler made-up events.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;

namespace Kestrova.Common.Tests.Domain;

public sealed class GameHandlerTests : IDisposable
{
    /// <summary>
    /// Not started yet, so the constructor can subscribe the handler before the first event.
    /// </summary>
    private readonly TestMatch _match = new(GameId.Block, maxScore: 10, start: false);
    private readonly MatchServices _services = new();
    private readonly GameHandlerModel _handler;
    private readonly List<GameResult> _finished = [];

    public GameHandlerTests()
    {
        _handler = _services.Model(_match.Repository);
        _handler.OnFinishGame().Subscribe(_finished.Add);
        _match.Remote.MainPlayer().Subscribe(_handler.HandleMainPlayer);
        _match.Remote.OpponentPlayer().Subscribe(_handler.HandleOpponentPlayer);
        _match.Remote.OnGameEvent().Subscribe(_handler.HandleGameEvent);
    }

    public void Dispose() => _match.Dispose();

    [Fact]
    public void A_paid_match_is_charged_once_and_its_result_posted_and_shown()
    {
        Play(free: false);
        _handler.FinishGame();

        var result = Assert.Single(_services.Results);
        // The very object that was posted is also shown, so the two can not differ.
        Assert.Same(result, _finished.Single());
        Assert.Equal([100], _services.Payments);
        // The result carries the id of its payment, which ties the two together.
        Assert.Equal(_services.PaymentIds.Single(), _services.ResultPaymentId);
        Assert.Equal(100, _handler.PaidGamePrice().Get());
        Assert.Equal((2, 1), (_services.Registrations, _services.Refreshes));

        // The winner of the last round is the winner of the match.
        var last = _match.State.RoundResults[^1];
        Assert.Equal(last.WinnerId == _match.Remote.MainPlayerId().Get(), result.IsWin);
        Assert.Equal(_match.State.GetPlayerTotalScore(_match.Remote.MainPlayerId().Get()), result.GameScore);
        Assert.Equal(_match.State.Round, result.TotalRouns);
        Assert.Equal(TestMatch.Bot.FirebasePlayerId, result.OpponentFirebasePlayerId);
        Assert.Equal(["game_end", result.IsWin ? "game_win" : "game_lose"], _services.Reports.TakeLast(2));
    }

    [Fact]
    public void A_free_match_costs_nothing_and_is_not_posted()
    {
        Play(free: true);
        _handler.FinishGame();

        Assert.Empty(_services.Payments);
        Assert.Empty(_services.Results);
        Assert.Single(_finished);
    }

    [Fact]
    public void A_charge_that_failed_is_tried_again_with_the_next_event()
    {
        // Null stands for a charge that fails: the price paid stays 0, and the handler remains
        // free to try again.
        _services.Payment = null;
        _match.Start(GameId.Block, 10);
        _handler.SetGameStarted(GameId.Block, false);
        Assert.Equal(0, _handler.PaidGamePrice().Get());

        _services.Payment = Task.FromResult(PlayerBalance.None);
        _match.PlayToTheEnd();

        Assert.Equal([100, 100], _services.Payments);
        // Two attempts but one id, so the second is a repetition of the same charge and not a new
        // one.
        Assert.Single(_services.PaymentIds);
        Assert.Single(_services.Results);
    }

    [Fact]
    public void Whoever_comes_back_to_his_table_pays_under_the_same_name()
    {
        _match.Start(GameId.Block, 10);
        _handler.SetGameStarted(GameId.Block, false, "table");

        // A second handler, as after a restart, knows nothing of the first. The name of the room
        // serves as payment id, so both charges bear the same one.
        _services.Model(_match.Repository).SetGameStarted(GameId.Block, false, "table");

        Assert.Equal(["table"], _services.PaymentIds);
    }

    [Fact]
    public void A_match_that_the_player_can_not_afford_is_played_for_fun()
    {
        // One chip short of the price of 100: no charge is even tried, and without one no result
        // is posted.
        _services.Balance = new("me", [new(CurrencyId.Chips, 99)]);

        Play(free: false);

        Assert.Empty(_services.Payments);
        Assert.Empty(_services.Results);
    }

    [Fact]
    public void A_match_that_ends_before_its_charge_is_answered_still_counts()
    {
        // Holds the answer back until the test gives it, so that the match can end first.
        var answer = new TaskCompletionSource<PlayerBalance>();
        _services.Payment = answer.Task;
        Play(free: false);
        Assert.Empty(_services.Results);

        answer.SetResult(PlayerBalance.None);
        // The answer's continuation needs a moment of running time before the result is posted.
        _match.Run(0.1f);

        Assert.Single(_services.Results);
    }

    [Fact]
    public void A_charge_under_way_is_waited_for()
    {
        var answer = new TaskCompletionSource<PlayerBalance>();
        _services.Payment = answer.Task;
        // The high limit keeps the match going while the charge is still open.
        _match.Start(GameId.Block, 1000);
        _handler.SetGameStarted(GameId.Block, false);

        _match.PlayUntil(() => _match.State.BoardDices.Count > 2);
        // Events went by, yet there is one charge only: an open one is waited for, and only a
        // failed one is tried again.
        Assert.Single(_services.Payments);

        answer.SetResult(PlayerBalance.None);
        _match.Run(0.1f);
        Assert.Equal(100, _handler.PaidGamePrice().Get());
    }

    [Fact]
    public void Without_a_server_the_match_is_played_all_the_same()
    {
        _services.Payment = null;

        Play(free: false);
        _handler.FinishGame();

        Assert.Empty(_services.Results);
        Assert.Single(_finished);
    }

    /// <summary>
    /// 101 × 1.5 = 151.5 is cut to 151, not rounded up. 170 × 1.3 has to give 221, although 1.3f
    /// lies slightly below 1.3 and cutting the exact product would give 220. A multiplier under 1
    /// takes nothing away, and a lost match keeps its plain score.
    /// </summary>
    [Theory]
    [InlineData(1.5f, true, 101, 151)]
    [InlineData(1.3f, true, 170, 221)]
    [InlineData(0.5f, true, 101, 101)]
    [InlineData(1.5f, false, 101, 101)]
    public void The_multiplier_counts_for_one_win(float multiplier, bool isWin, int score, int finalScore)
    {
        _services.WinnerGameScoreMultiplier().Set(multiplier);
        // The bot stands in as main player, so a round won by its id counts as his win.
        _handler.HandleMainPlayer(TestMatch.Bot);

        _handler.HandleGameEvent(GameEvent.EndRoundEvent(true, "", Ended(isWin ? TestMatch.Bot.Id : "other", score)));
        _handler.FinishGame();

        Assert.Equal((score, finalScore), (_finished[0].GameScore, _finished[0].FinalGameScore));
        // Finishing uses the multiplier up: it is back to 1 for the next match.
        Assert.Equal(1, _handler.WinScoreMultiplier().Get());
    }

    [Fact]
    public void What_was_won_for_a_game_counts_there_once_also_after_a_return_and_nowhere_else()
    {
        Assert.Equal(2, Open("first", multiplier: 2).WinScoreMultiplier().Get());
        Assert.Equal(1, Open("second", multiplier: 1).WinScoreMultiplier().Get());
        Assert.Equal(3, Open("third", multiplier: 3).WinScoreMultiplier().Get());

        // A spin that was meant for another game changes nothing.
        var back = Open("third", multiplier: 5);
        back.HandleMainPlayer(TestMatch.Bot);
        back.OnFinishGame().Subscribe(_finished.Add);
        back.HandleGameEvent(GameEvent.EndRoundEvent(true, "", Ended(TestMatch.Bot.Id, 100)));
        back.FinishGame();

        Assert.Equal(300, _finished.Single().FinalGameScore);
        // The multiplier of this room was spent by finishing, so opening it once more gives 1.
        Assert.Equal(1, Open("third", multiplier: 1).WinScoreMultiplier().Get());

        // Offers a multiplier and opens the room with a new handler, so whatever is remembered
        // about a room has to be kept outside the handler.
        GameHandlerModel Open(string room, float multiplier)
        {
            _services.WinnerGameScoreMultiplier().Set(multiplier);
            var handler = _services.Model(_match.Repository);
            handler.SetGameStarted(GameId.Block, freeGame: false, room);
            return handler;
        }
    }

    [Fact]
    public void Leaving_a_running_match_is_a_loss_but_a_finished_one_keeps_its_result()
    {
        // No match has begun, so there is nothing to lose.
        _handler.PlayerQuitGame();
        Assert.Empty(_services.Results);

        _match.Start(GameId.Block, 1000);
        _match.PlayUntil(() => _match.State.BoardDices.Count > 2);
        _handler.PlayerQuitGame();
        // Quitting twice still posts one loss, whose final score is 0.
        _handler.PlayerQuitGame();
        Assert.Equal((false, 0), (_services.Results.Single().IsWin, _services.Results[0].FinalGameScore));

        _match.Remote.Disconnect();
        _handler.HandleGameEvent(GameEvent.StartGameEvent("", GameState.Empty));
        Play(free: true);
        _handler.PlayerQuitGame();
        // The free match posts nothing, and quitting after its end adds no loss, so the one from
        // above remains the only result.
        Assert.Single(_services.Results);
    }

    /// <summary>
    /// A state with a single finished round. The score always belongs to the bot, so with another
    /// winner he has lost but still has points.
    /// </summary>
    private static GameState Ended(string winnerId, int score) => GameState.Empty with
    {
        Game = GameId.Block,
        RoundResults = [new RoundResult { Round = 1, WinnerId = winnerId, PlayerTotalScore = [new(TestMatch.Bot.Id, score)] }],
    };

    /// <summary>
    /// Ends without FinishGame: what was posted by then came from the end of the match alone.
    /// </summary>
    private void Play(bool free)
    {
        _match.Start(GameId.Block, 10);
        _handler.SetGameStarted(GameId.Block, free);
        _match.PlayToTheEnd();
    }
}
