namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What the panel of an armed hint says, in the player's language.</summary>
public sealed record HintTooltipViewModel(GameHintIdViewModel Hint, string Description);
