namespace Kestrova.Common.Presentation.Models;

/// <summary>A slot at the foot of the jackpot's board.</summary>
public sealed class JackpotPrizeViewModel
{
    public int Index { get; set; }

    public bool IsJackpot { get; set; }

    /// <summary>In chips.</summary>
    public int Amount { get; set; }

    /// <summary>The token fell into this one.</summary>
    public bool IsSelected { get; set; }
}
