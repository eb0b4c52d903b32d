/*
 * Plays matches against the bot through TestMatch and checks what the rules, the repository and
 * RemoteGameModel make of them. A test brings the match to the moment it needs with PlayUntil, Run
 * or PlayToTheEnd, acts through match.Remote or match.Repository, and then compares match.State
 * and the recorded match.Events. Several tests clear Events first, so that an index or a check
 * over the whole list concerns only what came afterwards. Time passes only as far as a test runs
 * it, which makes it possible to stop while the bot is still thinking.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;

namespace Kestrova.Common.Tests.Domain;

public sealed class MatchTests
{
    [Theory]
    [InlineData(GameId.AllFives)]
    [InlineData(GameId.Draw)]
    [InlineData(GameId.Block)]
    public void A_match_is_played_round_after_round_to_its_end(GameId game)
    {
        using var match = new TestMatch(game);

        match.PlayToTheEnd();

        var winner = match.State.RoundResults[^1].WinnerId;
        Assert.True(match.State.GetPlayerTotalScore(winner) >= match.State.MaxScore);
        Assert.Equal(match.State.Round, match.State.RoundResults.Count);
        Assert.Equal(GameEventId.GameOver, match.Events[^1].Id);
        // Every round that was not the last is followed by the next, and by nothing in between.
        var ends = match.Events.Select(static (gameEvent, at) => (gameEvent.Id, at)).Where(static item => item.Id == GameEventId.RoundOver).ToList();
        // The last round ends with GameOver instead of RoundOver, so a match of three rounds has
        // two such events.
        Assert.Equal(match.State.Round - 1, ends.Count);
        Assert.All(ends, end => Assert.Equal(GameEventId.RoundStart, match.Events[end.at + 1].Id));
    }

    [Fact]
    public void The_game_plays_for_a_player_who_lets_the_time_run_out()
    {
        using var match = new TestMatch(GameId.Block);
        match.PlayUntil(() => match.IsPlayersTurn);
        match.Events.Clear();

        // Completing the move without choosing a tile is what happens when the time is up. The
        // first event must then be an action in the player's own name, not in the bot's.
        match.Remote.CompleteMove();

        Assert.Equal((GameEventId.PlayerAction, match.Remote.MainPlayerId().Get()), (match.Events[0].Id, match.Events[0].InstigatorId));
    }

    [Fact]
    public void A_move_out_of_turn_is_refused_and_changes_nothing()
    {
        using var match = new TestMatch(GameId.Block);
        match.PlayUntil(() => !match.IsPlayersTurn);
        // The state is compared by reference below: a refused move must not even publish an equal
        // copy.
        var before = match.State;
        var dice = before.PlayersHands.Single(hand => hand.OwnerId == match.Remote.MainPlayerId().Get()).Dices[0];

        // The answer must be about the turn, whether or not this tile would fit the place; on an
        // empty board the place is Dice.None.
        Assert.Equal(ErrorVariant.PlayerIsNotActive, match.Remote.PlaceDiceOnBoard(dice, before.BoardDices.FirstOrDefault() ?? Dice.None));

        Assert.Same(before, match.State);
    }

    /// <summary>Whatever runs a test waits for the operations that it has begun, and nobody may step the match any more.</summary>
    [Fact]
    public void Nobody_waits_for_a_bot_who_types()
    {
        using var match = new TestMatch(GameId.Block);
        match.PlayUntil(() => match.IsPlayersTurn);
        var context = new OperationCounter();
        // Set only once it is the player's turn, so that nothing from the start of the match is
        // counted. An async void method reports itself to the current context when it begins, and
        // a bot's reply started that way would raise the count.
        SynchronizationContext.SetSynchronizationContext(context);

        Assert.Equal(ErrorVariant.None, match.Move());

        Assert.Equal(0, context.Count);
    }

    [Fact]
    public void Whoever_leaves_while_the_bot_thinks_hears_no_more_of_it()
    {
        using var match = new TestMatch(GameId.Draw);
        // The short run lets the bot begin its turn but not finish it, so its move is still
        // pending when the player leaves.
        match.PlayUntil(() => !match.IsPlayersTurn).Run(0.2f);
        var heard = new List<GameState>();
        match.Repository.OnGameEvent().Subscribe(gameEvent => heard.Add(gameEvent.DataSnapshot!));

        match.Remote.Disconnect();
        // Far longer than the bot needs, so a move that survived the departure would be heard.
        match.Run(30);

        Assert.Empty(heard);
        Assert.True(match.Repository.IsRoomUnreachable());
        Assert.False(match.Remote.IsConnected().Get());
    }

    [Fact]
    public void A_table_that_opens_again_shows_the_game_as_it_stands_and_plays_on()
    {
        using var match = new TestMatch(GameId.Draw);
        match.PlayUntil(() => match.State.BoardDices.Count > 3);
        var before = match.State;
        // Disposing the model closes the table only; the game stays in the repository. Disconnect,
        // as in the test above, gives up the room as well.
        match.Remote.Dispose();

        using var again = new RemoteGameModel();
        again.Connect();

        Assert.True(again.IsConnected().Get());
        Assert.Equal(before.BoardDices, again.GameState().Get().BoardDices);
        Assert.Equal(match.Remote.MainPlayerId().Get(), again.MainPlayerId().Get());
        Assert.Equal(BrindlePlayer.BotId, again.OpponentPlayer().Get().Id);
    }

    [Fact]
    public void A_round_that_ended_unseen_is_followed_by_the_next_once_somebody_looks()
    {
        // The high score keeps the match from ending with this round, so that a next round is due.
        using var match = new TestMatch(GameId.Block, maxScore: 1000);
        match.PlayUntil(() => match.IsPlayersTurn);
        match.Remote.Dispose();
        var state = match.State;
        var round = state.Round; // the first is over where he could not move in it
        // The remote model is gone, so the test follows the state from the repository itself.
        using var watch = match.Repository.GetGameState().Subscribe(next => state = next);
        var player = match.Remote.MainPlayerId().Get();
        // Plays the player's turns for him and gives the bot time for its own. The limit of 40
        // keeps a stuck round from hanging the test; the check below then fails instead.
        for (var moves = 0; moves < 40 && state.RoundRunningState == TriggerState.Active; moves++)
        {
            match.Repository.CompleteMove(player);
            match.Run(10);
        }

        // The round is over and its number unchanged: nothing begins the next one while no model
        // is connected. Connect does so below.
        Assert.Equal((round, TriggerState.Idle), (state.Round, state.RoundRunningState));

        using var again = new RemoteGameModel();
        again.Connect();

        Assert.Equal((round + 1, TriggerState.Active), (again.GameState().Get().Round, again.GameState().Get().RoundRunningState));
    }

    [Fact]
    public void A_second_match_knows_nothing_of_the_first()
    {
        using var match = new TestMatch();
        match.PlayUntil(() => match.State.BoardDices.Count > 1);
        match.Remote.Disconnect();
        // Cleared after the departure, so any event of the first match that still arrives would be
        // caught by the check at the end.
        match.Events.Clear();

        match.Start(GameId.Block);
        Assert.Equal((GameId.Block, 1, 0), (match.State.Game, match.State.Round, match.State.BoardDices.Count));

        match.PlayToTheEnd();
        Assert.All(match.Events, static gameEvent => Assert.Equal(GameId.Block, gameEvent.DataSnapshot!.Game));
    }

    [Fact]
    public void Friends_can_play_again_at_the_same_table()
    {
        using var match = new TestMatch(start: false);
        match.LayTable(BrindleRoomProperties.Lobby("1.0", ""));
        // The game is created and begun before the model connects, so Connect must find a game
        // that is already running.
        match.Repository.CreateGame(GameId.Block, 10);
        match.Repository.StartGame();
        match.Remote.Connect();

        match.PlayUntil(() => match.Events.Exists(static gameEvent => gameEvent.Id == GameEventId.GameOver));

        // After GameOver the lobby's table prepares a new game by itself, which is why StartGame
        // is accepted straight away.
        Assert.Equal(GameEventId.CreateGame, match.Events[^1].Id);
        Assert.Equal(ErrorVariant.None, match.Repository.StartGame());
    }

    [Fact]
    public void Logs_tell_who_did_what_once_they_are_switched_on()
    {
        using var match = new TestMatch(GameId.Block);
        match.PlayUntil(() => match.IsPlayersTurn);
        Assert.Empty(match.Remote.GetGameModelLog());

        match.Remote.SetLoggingEnabled(true);
        match.Move();

        var line = match.Remote.GetGameModelLog()[0];
        Assert.Equal("RemoteGameModel [master True]: PlayerAction - DropDice", line.Message);
        Assert.StartsWith("action data: Dice(", line.Details);
    }

    /// <summary>
    /// Counts the operations that announce themselves to the context and otherwise behaves like the
    /// plain SynchronizationContext.
    /// </summary>
    private sealed class OperationCounter : SynchronizationContext
    {
        public int Count { get; private set; }

        public override void OperationStarted() => Count++;
    }
}
