namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A day of the daily bonus and what it gives.</summary>
/// <param name="Day">1 to 7.</param>
public sealed record DailyBonusViewModel(int Day, List<DailyBonusRewardViewModel> Rewards);
