namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>What a tile on the board says to the one that the player has picked up.</summary>
public enum BoardDiceSelectionState
{
    /// <summary>It does not fit here, or none is picked up.</summary>
    None = 0,

    /// <summary>It fits, but goes to another end.</summary>
    Rejected = 1,

    /// <summary>It fits.</summary>
    Question = 2,

    /// <summary>It goes here.</summary>
    Selected = 3,
}
