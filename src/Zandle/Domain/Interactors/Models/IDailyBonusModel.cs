using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>Gives the player a bonus a day, which grows as long as no day is missed.</summary>
public interface IDailyBonusModel : IDisposable
{
    /// <summary>What each day of the streak gives.</summary>
    IProperty<List<DailyBonus>> DailyBonuses { get; }

    /// <summary>The bonus that may be claimed now.</summary>
    IProperty<DailyBonus?> ActiveDailyBonus { get; }

    /// <summary>Such a player gets every bonus doubled.</summary>
    IProperty<bool> IsUserHasActivePurchases { get; }

    void Initialize();

    /// <summary>Brings the streak up to date, and tells whether a bonus is due.</summary>
    Task<bool> TryRequestDailyBonus();

    void ClaimDailyBonus(bool doubleBonus);
}
