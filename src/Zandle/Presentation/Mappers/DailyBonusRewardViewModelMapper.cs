/*
 * Maps a reward's hint to the screens' id and doubles its amount on request: 3 becomes 6 with
 * doubleReward and stays 3 without.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

/// <summary>Shows the amount that the player really gets.</summary>
public sealed class DailyBonusRewardViewModelMapper(IGameHintIdViewModelMapper hintIdMapper) : IDailyBonusRewardViewModelMapper
{
    public DailyBonusRewardViewModel Map(DailyBonusReward reward, bool doubleReward) =>
        new(hintIdMapper.Map(reward.Hint), doubleReward ? reward.Amount * 2 : reward.Amount);
}
