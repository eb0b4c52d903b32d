namespace Kestrova.Common.Presentation.Models.Game;

/// <summary>What a round brought one player.</summary>
/// <param name="HandScore">The pips left in the hand.</param>
public sealed record PlayerRoundResultViewModel(BrindlePlayerViewModel Player, int TotalScore, int RoundScore, int HandScore);
