/*
 * Contract for mapping a bonus day; doubleRewards applies to all its rewards.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.Mappers;

public interface IDailyBonusViewModelMapper
{
    DailyBonusViewModel Map(DailyBonus bonus, bool doubleRewards);
}
