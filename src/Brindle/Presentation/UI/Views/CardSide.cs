namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The side of a card that is up.</summary>
public enum CardSide
{
    /// <summary>Its prize.</summary>
    Head = 0,

    Tails = 1,
}
