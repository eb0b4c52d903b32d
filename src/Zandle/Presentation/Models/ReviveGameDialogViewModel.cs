namespace Kestrova.Zandle.Presentation.Models;

/// <summary>How many seconds the player has to decide about a revive.</summary>
public sealed record ReviveGameDialogViewModel(int TimerDuration);
