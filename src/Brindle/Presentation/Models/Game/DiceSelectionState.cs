namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>How far the player is with a tile of the hand or the boneyard.</summary>
public enum DiceSelectionState
{
    None = 0,
    Selected = 1,
    Confirmed = 2,
}
