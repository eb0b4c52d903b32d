namespace Kestrova.Common.Domain.Entities.Game;

public enum PlayerActionId
{
    /// <summary>Takes a tile from the boneyard.</summary>
    PickDice = 0,

    /// <summary>Places a tile on the board.</summary>
    DropDice = 1,

    Pass = 2,
}
