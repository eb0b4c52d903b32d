namespace Kestrova.Common.Presentation.Models;

/// <summary>One of the three cards, face up.</summary>
public sealed class AdGameCardViewModel
{
    public int Index { get; set; }

    /// <summary>Whether it is the player's.</summary>
    public bool IsSelected { get; set; }

    /// <summary>In chips.</summary>
    public int PrizeAmount { get; set; }
}
