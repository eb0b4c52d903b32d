/*
 * Plays random games on the engine and counts the same moves on a PlainTable, which knows nothing
 * of the engine's state. Play deals and moves until the game is over; Move and EndRound compare
 * the points after each step. The event list ties the two together: it is emptied before each
 * step, so its first entry is the move and its last one the outcome. The seed decides deals and
 * choices, and failures name it so that a game can be repeated.
 */
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

/// <summary>Whole games of players who place any tile that fits, beside the plain count.</summary>
internal sealed class RandomGames(GameId variant, int winScore, int seed)
{
    /// <summary>
    /// Bounds the loop, so an engine that never ends a game fails with its seed instead of hanging.
    /// </summary>
    private const int MoreMovesThanAnyGameHas = 20_000;
    private static readonly string[] s_players = ["Ann", "Ben"];

    private readonly Random _random = new(seed);
    private readonly PlainTable _count = new(variant, winScore);
    private readonly BrindleGameModel _game = new(new TestClock());
    private readonly List<GameEvent> _events = [];

    /// <summary>Plays a game to its end, and returns the number of its rounds.</summary>
    public int Play()
    {
        using var events = _game.GetGameEventsObservable().Subscribe(_events.Add);
        _game.CreateGame(variant, 0, winScore);
        StartRound(_game.StartGame);

        for (var move = 0; !_game.IsGameOver(); move++)
        {
            Assert.True(move < MoreMovesThanAnyGameHas, $"The game of seed {seed} has no end.");
            _events.Clear();
            // RoundOver leaves the game without a running round, and the next pass deals again;
            // the first deal went through StartGame instead.
            if (!_game.IsRoundStarted())
                StartRound((_, boneyard, hands) => _game.StartRound(boneyard, hands));
            else
                Move(_game.GetActivePlayerId()!);
        }

        return _game.TakeDataSnapshot().RoundResults.Count;
    }

    // Any deal will do, so that rare hands are played as well.
    private void StartRound(Action<IReadOnlyList<string>, IReadOnlyList<Dice>, IReadOnlyList<PlayerHand>> start)
    {
        // The shuffle works on a copy, as TileSet.Dices is shared by games that run in parallel.
        Dice[] tiles = [.. TileSet.Dices];
        _random.Shuffle(tiles);
        var hands = s_players.Select(static id => new PlayerHand(id)).ToList();
        hands[0].AddDices(tiles[..7]);
        hands[1].AddDices(tiles[7..14]);
        start(s_players, tiles[14..], hands);
        _count.StartRound(s_players);
    }

    private void Move(string player)
    {
        if (_game.IsPlayerMustPickBoneyardDice(player))
        {
            _game.PickBoneyardDice(player, Any([.. _game.GetBoneyardDices().Where(static dice => !dice.IsNone)]));
        }
        else
        {
            var dice = Any(_game.GetPlayerDices(player)!.Dices.FindAll(static dice => dice.CanBePlaced));
            // The first tile of a round has no connections; it is placed at Dice.None and has no
            // forecast to compare.
            var place = dice.Connections.Count > 0 ? Any(dice.Connections) : null;
            var (target, forecast) = (place?.Target ?? Dice.None, place?.Score);

            _game.CompleteMove(player, dice, target);

            var points = _count.Place(player, (dice.SideA, dice.SideB), target.IsNone ? null : (target.SideA, target.SideB));
            Same(points, _events[0].InstigatorAction!.Result.MoveScore, "points of a move");
            // The forecast is the plain total of the ends, not the points: with ends of 12 the
            // move earns 0 but 12 is foretold. The total is read after Place, when the tile
            // already lies there.
            if (variant == GameId.AllFives && forecast is not null)
                Same(_count.EndsTotal(), forecast.Value, "points foretold");
        }

        if (!_game.IsRoundStarted())
            EndRound();
    }

    private void EndRound()
    {
        // The snapshot comes from the closing event, so it still holds the hands that were left
        // over and the scores after the bonus.
        var state = _events[^1].DataSnapshot!;
        var isWon = _count.EndRound(state.PlayersHands.ToDictionary(
            static hand => hand.OwnerId, static hand => hand.Dices.Select(static dice => dice.SideSum).ToArray()));

        foreach (var player in s_players)
            Same(_count.Totals[player], state.GetPlayerScore(player), $"points of {player}");
        Assert.Equal(isWon ? GameEventId.GameOver : GameEventId.RoundOver, _events[^1].Id);
    }

    /// <summary>
    /// An empty list throws, so a player who can neither place nor must pick a tile stops the test.
    /// </summary>
    private T Any<T>(List<T> items) => items[_random.Next(items.Count)];

    private void Same(int expected, int actual, string what) =>
        Assert.True(expected == actual, $"{variant}, seed {seed}: {what} should be {expected} and are {actual}.");
}
