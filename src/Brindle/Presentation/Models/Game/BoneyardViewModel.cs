namespace Kestrova.Common.Presentation.Models.Game;

/// <param name="IsAvailable">Whether the player may draw now.</param>
/// <param name="BoneyardDices">One for each place.</param>
public sealed record BoneyardViewModel(bool IsAvailable, List<BoneyardDiceViewModel> BoneyardDices);
