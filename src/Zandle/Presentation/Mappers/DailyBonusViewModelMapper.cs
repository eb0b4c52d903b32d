/*
 * Maps a bonus day by sending each reward through the reward mapper with the same doubling flag;
 * the order and number of rewards stay.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows what a day gives to this player.</summary>
public sealed class DailyBonusViewModelMapper(IDailyBonusRewardViewModelMapper rewardMapper) : IDailyBonusViewModelMapper
{
    public DailyBonusViewModel Map(DailyBonus bonus, bool doubleRewards) =>
        new(bonus.Day, bonus.Rewards.ConvertAll(reward => rewardMapper.Map(reward, doubleRewards)));
}
