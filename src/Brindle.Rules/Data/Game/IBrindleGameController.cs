using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Data.Game;

/// <summary>The way for every move, a player's and an agent's alike. The answer says whether the move was sent.</summary>
public interface IBrindleGameController
{
    /// <summary>Has the seat's agent finish the turn.</summary>
    ErrorVariant CompleteMove(string playerId);

    /// <param name="connectTo">The tile on the board to join; <see cref="Dice.None"/> opens the board.</param>
    ErrorVariant CompleteMove(string playerId, Dice dice, Dice connectTo);

    ErrorVariant StartGame();

    ErrorVariant StartRound();

    ErrorVariant PickBoneyardDice(string playerId, Dice dice);

    ErrorVariant PickRandomBoneyardDice(string playerId);

    /// <summary>Draws the first tile that still lies in the boneyard.</summary>
    ErrorVariant PickSequentialBoneyardDice(string playerId);
}
