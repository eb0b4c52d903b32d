/*
 * Sets up a match between the player and one bot and plays it without a screen, for tests that
 * need a running or finished game. Start seats both in a closed room, creates and starts the game
 * and connects the remote model, whose events gather in Events. Time moves only through Run or
 * PlayUntil, and PlayUntil calls Move on the player's turn and steps the host on the bot's.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Domain.Interactors.Game;
using Kestrova.Engine;

namespace Kestrova.Common.Tests.Domain;

/// <summary>A match without a screen, in time that the test steps. The player plays whatever fits.</summary>
public sealed class TestMatch : IDisposable
{
    private readonly HeadlessHost _host = new();

    public TestMatch(GameId game = GameId.AllFives, int maxScore = 60, bool start = true)
    {
        Repository = new GameRepository();
        Remote = new RemoteGameModel();
        // Subscribed before Start so that the opening events are caught as well. With start set to
        // false the caller can lay a table of his own first.
        Remote.OnGameEvent().Subscribe(Events.Add);
        if (start)
            Start(game, maxScore);
    }

    public static BrindlePlayer Bot { get; } = new(
        BrindlePlayer.BotId, "bot-in-the-cloud", "", "Ada", "", "", "", "", IsMe: false, IsBot: true, IsOnline: true, DateTime.UnixEpoch);

    public GameRepository Repository { get; }

    public RemoteGameModel Remote { get; }

    public List<GameEvent> Events { get; } = [];

    public GameState State => Remote.GameState().Get();

    /// <summary>
    /// False as well while nobody is active, since the pattern does not match null.
    /// </summary>
    public bool IsPlayersTurn => State.ActivePlayerId is { } active && active == Remote.MainPlayerId().Get();

    public void Start(GameId game, int maxScore = 60)
    {
        LayTable(BrindleRoomProperties.Matchmaking(game, Repository.RoomVersion(), maxScore));
        Assert.Equal(ErrorVariant.None, Repository.CreateGame(game, maxScore));
        Assert.Equal(ErrorVariant.None, Repository.StartGame());
        Remote.Connect();
    }

    public void LayTable(BrindleRoomProperties properties)
    {
        // The task is not awaited, so creating the room has to be complete on return.
        Assert.True(Repository.CreateRoom(false, properties, "").IsCompletedSuccessfully);
        Repository.AddBotPlayer(Bot);
        Repository.SetRoomClosed(true);
    }

    public TestMatch Run(float seconds)
    {
        _host.Run(seconds);
        return this;
    }

    /// <summary>Plays on until it is so, with a bot that thinks as long as bots do.</summary>
    public TestMatch PlayUntil(Func<bool> condition)
    {
        // Moves and steps both count as frames. At 0.1 seconds a step, the limit of 20,000 allows
        // at most 2000 seconds of match time before the test fails.
        for (var frame = 0; !condition(); frame++)
        {
            Assert.True(frame < 20_000, "The match stands still.");
            if (IsPlayersTurn)
                Assert.Equal(ErrorVariant.None, Move());
            else
                _host.Step(0.1f);
        }

        return this;
    }

    /// <summary>
    /// Returns at once if the game is already idle, for instance before it was started.
    /// </summary>
    public TestMatch PlayToTheEnd() => PlayUntil(() => State.GameRunningState == TriggerState.Idle);

    /// <summary>
    /// Does one thing per call: it places the first dice that fits, or else draws one from the
    /// boneyard. A drawn dice that fits is placed only by the next call. First throws when there is
    /// nothing left to draw.
    /// </summary>
    public ErrorVariant Move()
    {
        var hand = State.PlayersHands.Single(hand => hand.OwnerId == State.ActivePlayerId);
        return hand.Dices.Find(static dice => dice.CanBePlaced) is { } dice
            ? Remote.PlaceDiceOnBoard(dice, dice.FirstConnection?.Target ?? Dice.None)
            : Remote.PickBoneyardDice(State.Boneyard.First(static dice => !dice.IsNone));
    }

    public void Dispose()
    {
        // The model is disconnected while the host still exists.
        Remote.Disconnect();
        _host.Dispose();
    }
}
