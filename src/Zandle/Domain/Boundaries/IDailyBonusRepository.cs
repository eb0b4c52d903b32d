using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>Knows what each day of the streak gives.</summary>
public interface IDailyBonusRepository
{
    /// <summary>In the order of the days.</summary>
    List<DailyBonus> GetDailyBonuses();
}
