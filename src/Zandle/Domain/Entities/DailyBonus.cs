namespace Kestrova.Zandle.Domain.Entities;

/// <summary>What a day of the streak gives.</summary>
/// <param name="Day">1 to 7.</param>
public sealed record DailyBonus(int Day, List<DailyBonusReward> Rewards);
