/*
 * Records a pass, a draw or a placement together with its result. The constructor is private, so
 * the three factories decide which tiles are there: a pass has none, a draw has only ActionDice,
 * and a placement has ActionDice and, unless it opens the board, TargetDice.
 */
namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>What a player did.</summary>
public class PlayerAction : ICloneable
{
    private PlayerAction(string instigatorId, PlayerActionId variant, Dice? actionDice, Dice? targetDice, PlayerActionResult result) =>
        (InstigatorId, ActionVariant, ActionDice, TargetDice, Result) = (instigatorId, variant, actionDice, targetDice, result);

    public string InstigatorId { get; }

    public PlayerActionId ActionVariant { get; }

    /// <summary>The tile that was drawn or placed.</summary>
    public Dice? ActionDice { get; }

    /// <summary>The tile that the placed one joined. The first on the board joins none.</summary>
    public Dice? TargetDice { get; }

    public PlayerActionResult Result { get; }

    public static PlayerAction PassAction(string playerId, PlayerActionResult result) => new(playerId, PlayerActionId.Pass, null, null, result);

    public static PlayerAction PickDiceAction(string playerId, Dice diceToPick, PlayerActionResult result) =>
        new(playerId, PlayerActionId.PickDice, diceToPick, null, result);

    public static PlayerAction DropDiceAction(string playerId, Dice dice, Dice? connectTo, PlayerActionResult result) =>
        new(playerId, PlayerActionId.DropDice, dice, connectTo, result);

    /// <summary>
    /// The tiles copy themselves through their virtual Clone, so a PlayerDice stays one and keeps
    /// its connections; a missing tile stays null.
    /// </summary>
    public virtual object Clone() =>
        new PlayerAction(InstigatorId, ActionVariant, (Dice?)ActionDice?.Clone(), (Dice?)TargetDice?.Clone(), (PlayerActionResult)Result.Clone());
}
