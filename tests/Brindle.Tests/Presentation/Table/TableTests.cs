/*
 * Plays games at a PlayedTable and checks what the presenter told the view, the remote model, the
 * chat and the host. Each test builds its own table, brings it to a chosen moment with
 * PlayToTheEnd, PlayUntil or UntilMyTurn, calls the presenter as the interface would, and then
 * counts or reads the recorded calls by method name. The record grows from the start of the table,
 * so a test that cares about one move takes a count before it and compares afterwards. Where a
 * game is played on to its end, this shows that the tested moment has not left the table stuck.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Core.Flow.Generic;
using static Kestrova.Common.Presentation.Presenters.IGameContract;

namespace Kestrova.Common.Tests.Presentation.Table;

public sealed class TableTests
{
    [Theory]
    [InlineData(GameId.AllFives)]
    [InlineData(GameId.Draw)]
    [InlineData(GameId.Block)]
    public void A_game_is_played_out_round_after_round_to_its_result(GameId game)
    {
        using var table = new PlayedTable(game);

        table.PlayToTheEnd();

        Assert.Empty(table.Faults);
        var result = table.View.Last<GameResultViewModel>(nameof(IGameView.OpenGameResult))!;
        var end = result.Result.ResultState;
        Assert.Equal(end.GetPlayerScore(result.MainPlayer.Id), result.MainPlayerGameScore);
        // The last score sent to the view must equal the final state, so a display left at the
        // score of an earlier round fails here.
        Assert.Equal(end.GetPlayerScore(result.MainPlayer.Id), table.View.Last<int>(nameof(IGameView.SetMainPlayerScore)));
        Assert.Equal(end.GetPlayerScore(result.OpponentPlayer.Id), table.View.Last<int>(nameof(IGameView.SetOpponentPlayerScore)));
        Assert.Equal(end.Round, table.View.Count(nameof(IGameView.ShowRoundResult)));
        // Each round shows a result, but a break comes only between two rounds: a game that ends
        // in round 3 shows 3 results and 2 breaks.
        Assert.Equal(end.Round - 1, table.View.Count(nameof(IGameView.ShowAdBreak)));
    }

    [Fact]
    public void Everything_that_the_table_says_has_words()
    {
        using var table = new PlayedTable();

        table.PlayToTheEnd();

        // The query is deferred and runs again for each assertion below. It yields the same rounds
        // each time because the table does not run in between.
        var results = table.View.Calls.Where(static call => call.Name == nameof(IGameView.ShowRoundResult)).Select(static call => (RoundResultViewModel)call.Arguments[0]!);
        Assert.All(results, static result => Assert.True(result is { Title.Length: > 0, WinCondition: "First to 60 points wins" }));
        // Assert.All passes on an empty sequence, while First throws on one, so this line also
        // proves that a round result was shown.
        Assert.Equal("Round 1", results.First().Title);
        Assert.Equal("All Fives", table.View.Last<string>(nameof(IGameView.SetGameName)));
        Assert.NotEmpty(table.View.Last<string>(nameof(IGameView.ShowEndRoundReason))!);
        Assert.All(
            table.View.Calls.Where(static call => call.Name == nameof(IGameView.NotifyRoundStarted)),
            static call => Assert.Contains(" ", (string)call.Arguments[0]!));
    }

    [Fact]
    public void A_second_tap_sends_no_second_move_until_the_game_has_answered_the_first()
    {
        using var table = new PlayedTable(GameId.Block) { IsLineSlow = true };
        // A turn may come without a tile that fits, so both conditions are awaited before the tile
        // is taken.
        table.PlayUntil(() => table.IsMyTurn && table.FittingDice is not null);
        var dice = table.FittingDice!;

        table.Drop(dice);
        table.Drop(dice);
        // Two drops come at once and a third after a second of waiting, all while the slow line
        // holds back the answer to the first. Only 1 of the 3 may reach the remote model.
        table.Run(1).Drop(dice);

        Assert.Equal(1, table.Remote.Count(nameof(IRemoteGameModel.PlaceDiceOnBoard)));

        // The held answer is let through first, then the line is made fast. Playing on to the end
        // shows that the wait for an answer is lifted again.
        table.Deliver();
        table.IsLineSlow = false;
        table.PlayToTheEnd();
        Assert.Empty(table.Faults);
    }

    [Fact]
    public void After_a_refused_move_the_player_tries_another()
    {
        using var table = new PlayedTable(GameId.Block);
        table.UntilMyTurn();
        var played = table.Remote.Count(nameof(IRemoteGameModel.PlaceDiceOnBoard));
        var right = table.FittingDice!;

        table.Presenter.OnPlayerDropDice(right); // nothing is picked up
        table.Drop(right);

        // The refused drop and the good one both reach the remote model, hence 2 more than before.
        // The board check then proves that the second one laid the tile.
        Assert.Equal(played + 2, table.Remote.Count(nameof(IRemoteGameModel.PlaceDiceOnBoard)));
        Assert.Contains(table.Game.GameState().Get().BoardDices, right.Dice.Equals);
    }

    [Fact]
    public void The_next_round_waits_while_the_result_is_read()
    {
        // A goal of 500 points lets the game outlast its first round, and with endless dialogs
        // only the presenter calls below can move it on.
        using var table = new PlayedTable(maxScore: 500) { DialogSeconds = float.PositiveInfinity };
        table.PlayUntil(() => table.View.Count(nameof(IGameView.ShowRoundResult)) == 1).Run(30);
        Assert.Equal(0, table.View.Count(nameof(IGameView.ShowAdBreak)));

        table.Presenter.OnRoundResultDialogResult();
        table.Run(10);
        Assert.Equal(1, table.View.Count(nameof(IGameView.ShowAdBreak)));
        // The round number still stands at 1 while the break is due. It changes only once the
        // break is over.
        Assert.Equal(1, table.View.Last<int>(nameof(IGameView.SetRound)));

        table.Presenter.OnAdBreakDialogResult(); // the dialog never came
        // The result of the break is reported before its opening, the reverse of the usual order.
        // The next round must start all the same, so round 2 is expected within 3 seconds.
        table.Presenter.OnAdBreakDialogOpen();
        table.Run(3);
        Assert.Equal(2, table.View.Last<int>(nameof(IGameView.SetRound)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.9f)] // the move is over, but its points still fly
    public void Whoever_leaves_in_the_middle_of_a_move_leaves_the_table_at_rest(float seconds)
    {
        using var table = new PlayedTable();
        table.PlayUntil(() => table.View.Count(nameof(IGameView.PlayBoardScoreAnimation)) > 0).Run(seconds);

        table.Leave();
        // The count is taken after leaving, so calls made by the leaving itself are allowed. None
        // may follow in the next 60 seconds.
        var calls = table.View.Calls.Count;
        table.Run(60);

        Assert.Equal(calls, table.View.Calls.Count);
        Assert.Empty(table.Faults);
    }

    [Fact]
    public void Two_taps_on_home_ask_once_and_leaving_sends_nothing_more()
    {
        using var table = new PlayedTable();
        table.UntilMyTurn();

        table.Presenter.OnBtnHomeClick();
        table.Presenter.OnBtnHomeClick();
        Assert.False(table.View.Last<QuitGameInfoViewModel>(nameof(IGameView.OpenQuitGameDialog))!.IsFreeToLeave);
        table.Presenter.OnQuitGameDialogResult(true);

        // Counted after the player has quit: the move, the missed turn and the third tap on home
        // that follow must add nothing.
        var moves = table.Remote.Count(nameof(IRemoteGameModel.PlaceDiceOnBoard));
        table.Move();
        table.Presenter.OnMainPlayerMissTurnTimer();
        table.Presenter.OnBtnHomeClick();

        Assert.Equal(1, table.View.Count(nameof(IGameView.OpenQuitGameDialog)));
        Assert.Equal(1, table.View.Count(nameof(IGameView.GoHome)));
        Assert.Equal(moves, table.Remote.Count(nameof(IRemoteGameModel.PlaceDiceOnBoard)));
        // This is compared with 0 and not with an earlier count, so reaching the player's turn
        // must not have completed a move either.
        Assert.Equal(0, table.Remote.Count(nameof(IRemoteGameModel.CompleteMove)));
    }

    [Fact]
    public void Whoever_has_seen_the_end_leaves_for_free()
    {
        using var table = new PlayedTable(maxScore: 5);
        // Waits for the state of the game itself and not for the result dialog, so home is pressed
        // as soon as the game has stopped running.
        table.PlayUntil(() => table.Game.GameState().Get().GameRunningState == TriggerState.Idle);

        table.Presenter.OnBtnHomeClick();

        Assert.Equal(new(0, IsFreeToLeave: true), table.View.Last<QuitGameInfoViewModel>(nameof(IGameView.OpenQuitGameDialog)));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(30, 30, 30)]
    [InlineData(300, 35, 35)]
    public void Both_clocks_count_how_long_the_turn_has_lasted(float seconds, float own, float opponents)
    {
        using var table = new PlayedTable(maxScore: 1000);
        var answer = table.Remote.Answer;
        // The old answer is kept in a local because this lambda takes its place. Reading the
        // property inside the lambda would make it call itself without end.
        table.Remote.Answer = (method, arguments) =>
            method.Name == nameof(IRemoteGameModel.GetTurnTime) ? TimeSpan.FromSeconds(seconds) : answer(method, arguments);

        table.PlayUntil(() => table.View.Count(nameof(IGameView.StartMainPlayerTurnTimer)) > 0 && table.View.Count(nameof(IGameView.StartOpponentPlayerTurnTimer)) > 0);

        // The first argument is the same in every case and the second follows the time the turn
        // has lasted. 30 seconds pass unchanged, but 300 are cut to 35 on both clocks, although
        // their first arguments are 40 and 45.
        Assert.Equal([40f, own], table.View.Calls.First(static call => call.Name == nameof(IGameView.StartMainPlayerTurnTimer)).Arguments);
        Assert.Equal([45f, opponents], table.View.Calls.First(static call => call.Name == nameof(IGameView.StartOpponentPlayerTurnTimer)).Arguments);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_opponent_who_is_there_keeps_his_seat_though_he_misses_his_turn(bool isThere)
    {
        using var table = new PlayedTable();
        // The copy differs from the real opponent only in IsOnline, so that flag alone decides
        // between completing his move and going offline.
        var opponent = new BehaviorProperty<BrindlePlayer>(table.Game.OpponentPlayer().Get() with { IsOnline = isThere });
        var answer = table.Remote.Answer;
        table.Remote.Answer = (method, arguments) => method.Name == nameof(IRemoteGameModel.OpponentPlayer) ? opponent : answer(method, arguments);

        table.Presenter.OnOpponentPlayerMissTurnTimer();

        Assert.Equal(isThere ? 1 : 0, table.Remote.Count(nameof(IRemoteGameModel.CompleteOpponentMove)));
        Assert.Equal(isThere ? 0 : 1, table.Remote.Count(nameof(IRemoteGameModel.GoOfflineMode)));
    }

    [Theory]
    [InlineData(GameId.Block, false)]
    [InlineData(GameId.Draw, true)]
    public void Tiles_are_counted_only_where_they_can_be_drawn(GameId game, bool isCounted)
    {
        using var table = new PlayedTable(game);
        // The setting is on in both cases, which leaves the kind of game as the only reason for a
        // hidden counter.
        table.Model.Local.SetShowingBoneyardCount(true);

        table.UntilMyTurn();

        Assert.Equal(isCounted, table.View.Last<bool>(nameof(IGameView.SetBoneyardCounterVisible)));
    }

    [Fact]
    public void The_game_moves_for_a_player_whose_time_is_up()
    {
        using var table = new PlayedTable(GameId.Block);
        table.UntilMyTurn();
        // The tile is selected but not confirmed, so the player has begun a move without making it
        // when the time runs out.
        table.Presenter.OnPlayerHandDiceSelectionChanged(table.FittingDice, confirmed: false);
        var before = table.Game.GameState().Get().BoardDices.Count;

        table.Presenter.OnMainPlayerMissTurnTimer();

        // The selection is cleared at once, whereas the tile laid for the player may take a while
        // and is awaited on the next line.
        Assert.True(table.Model.Local.PlayerActiveHandDice.IsNone);
        table.PlayUntil(() => table.Game.GameState().Get().BoardDices.Count > before);
        table.PlayToTheEnd();
    }

    [Fact]
    public void A_first_word_from_the_other_side_invites_to_answer_once()
    {
        using var table = new PlayedTable();
        var hello = new OnReceiveChatMessageEventsArgs(BrindlePlayer.None, new("", false, ChatMessageType.Custom, default, "Hi"));

        // The same message is heard twice, yet the hint may be shown only once.
        table.Heard.Accept(hello);
        table.Heard.Accept(hello);
        table.Presenter.OnBtnOpenChatClick();
        table.Presenter.OnSubmitCustomMessage("Hello");

        Assert.Equal(1, table.View.Count(nameof(IGameView.ShowStartChattingHint)));
        Assert.Equal([ChatMessageType.Custom, "Hello"], table.Chat.Calls.Last(static call => call.Name == nameof(IChatModel.SendMessage)).Arguments);
        // Submitting the message also hides the panel that the tap on the chat button opened.
        Assert.False(table.View.Last<bool>(nameof(IGameView.SetChatPannelVisible)));
    }

    [Fact]
    public void The_log_is_ready_to_be_pasted_and_sent()
    {
        using var table = new PlayedTable();
        table.Presenter.OnBtnSendGameLogClick();

        Assert.StartsWith("[SUMMARY]:\n\n[LOCAL LOG]\n", table.Host.Clipboard, StringComparison.Ordinal);
        // Assert.Single returns the one opened address and fails on none or several. Spaces in the
        // subject must arrive as %20, since the text is part of an address.
        Assert.StartsWith("mailto:?subject=Send%20game%20log&body=", Assert.Single(table.Host.OpenedAddresses), StringComparison.Ordinal);
    }
}
