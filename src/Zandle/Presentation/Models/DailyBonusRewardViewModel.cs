namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A kind of hint and how many of it the player gets.</summary>
public sealed record DailyBonusRewardViewModel(GameHintIdViewModel Hint, int Amount);
