namespace Kestrova.Common.Presentation.Models;

/// <summary>What leaving the game costs.</summary>
public sealed record QuitGameInfoViewModel(int LostCurrencyAmount, bool IsFreeToLeave);
