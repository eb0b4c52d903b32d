using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game.AI;

/// <summary>How long an agent takes over a move, in milliseconds. A person looks at new tiles first, and is quick with a tile just drawn.</summary>
internal static class ThinkTime
{
    public static int Of(AgentMode mode, GameState state, string playerId, bool afterDraw) => (mode, state.IsPlayerMustPickBoneyardDice(playerId)) switch
    {
        (AgentMode.Undefined, _) => 0,
        (AgentMode.FixedTime, true) => afterDraw ? 500 : 2000,
        (AgentMode.FixedTime, false) => (afterDraw ? 1000 : 1700) + (state.IsRoundJustStarted ? 2500 : 0),
        (_, true) => Between(300, 900) + (afterDraw ? 300 : Between(1300, 2000)),
        (_, false) => LookingAtNewTiles(state, playerId) + ChoosingTile(state, playerId, afterDraw),
    };

    private static int LookingAtNewTiles(GameState state, string playerId)
    {
        if (state.HasRoundActions)
            return 0;

        var hasWonLastRound = state.RoundResults.Count > 0 && state.RoundResults[^1].WinnerId == playerId;
        return (state.Round < 2 ? 2500 + 100 : Between(5000, 7500)) + (hasWonLastRound ? Between(300, 2100) : 0);
    }

    private static int ChoosingTile(GameState state, string playerId, bool afterDraw)
    {
        var hasNoChoice = state.PlayersHands.Any(hand => hand.OwnerId == playerId && hand.Dices.Count == 1);
        return afterDraw || hasNoChoice ? Between(1000, 1500) : Between(1500, 3500);
    }

    private static int Between(int least, int most) => Random.Shared.Next(least, most);
}
