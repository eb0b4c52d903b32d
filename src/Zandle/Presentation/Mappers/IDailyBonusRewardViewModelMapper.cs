/*
 * Contract for mapping one reward, with doubleReward deciding whether its amount is doubled.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IDailyBonusRewardViewModelMapper
{
    DailyBonusRewardViewModel Map(DailyBonusReward reward, bool doubleReward);
}
