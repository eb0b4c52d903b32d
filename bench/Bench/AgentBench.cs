using BenchmarkDotNet.Attributes;
using Kestrova.Common.Data.Game;
using Kestrova.Common.Data.Game.AI;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Bench;

/// <summary>The tile game's agent with many tiles in both hands and a long board, which is the most that it has to think about.</summary>
public class AgentBench : IBrindleGameController
{
    private readonly BrindleGameModel _game = new(new SystemGameClock());
    private Agent _agent = null!;

    [GlobalSetup]
    public void Open()
    {
        string[] players = ["Ann", "Ben"];
        var hands = players.Select(static id => new PlayerHand(id)).ToList();
        for (var tile = 0; tile < TileSet.Dices.Count; tile++)
            hands[tile % 2].AddDice(TileSet.Dices[tile]);

        _game.CreateGame(GameId.AllFives, 0, int.MaxValue);
        _game.StartGame(players, [], hands);
        for (var move = 0; move < 8; move++)
        {
            var player = _game.GetActivePlayerId()!;
            var dice = _game.GetPlayerDices(player)!.Dices.Find(static dice => dice.CanBePlaced)!;
            _game.CompleteMove(player, dice, dice.FirstConnection?.Target ?? Dice.None);
        }

        _agent = new Agent(_game.GetActivePlayerId()!, this, _game, new SystemGameClock());
    }

    /// <summary>From being asked to the move that it would send.</summary>
    [Benchmark]
    public ErrorVariant Think() => _agent.CompleteMove();

    /// <summary>What every move costs each copy of the game.</summary>
    [Benchmark]
    public GameState Snapshot() => _game.TakeDataSnapshot();

    ErrorVariant IBrindleGameController.CompleteMove(string playerId, Dice dice, Dice connectTo) => ErrorVariant.None;

    ErrorVariant IBrindleGameController.CompleteMove(string playerId) => ErrorVariant.None;

    ErrorVariant IBrindleGameController.StartGame() => ErrorVariant.None;

    ErrorVariant IBrindleGameController.StartRound() => ErrorVariant.None;

    ErrorVariant IBrindleGameController.PickBoneyardDice(string playerId, Dice dice) => ErrorVariant.None;

    ErrorVariant IBrindleGameController.PickRandomBoneyardDice(string playerId) => ErrorVariant.None;

    ErrorVariant IBrindleGameController.PickSequentialBoneyardDice(string playerId) => ErrorVariant.None;
}
