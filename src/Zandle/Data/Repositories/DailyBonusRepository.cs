/*
 * Supplies a fixed week of daily bonuses in lightbulb hints: from 3 on day 1 the amount grows by
 * one a day to 8 on day 6, then jumps to 10 on day 7.
 */
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Repositories;

/// <inheritdoc />
public sealed class DailyBonusRepository : IDailyBonusRepository
{
    public List<DailyBonus> GetDailyBonuses() =>
    [
        Lightbulbs(day: 1, 3),
        Lightbulbs(day: 2, 4),
        Lightbulbs(day: 3, 5),
        Lightbulbs(day: 4, 6),
        Lightbulbs(day: 5, 7),
        Lightbulbs(day: 6, 8),
        Lightbulbs(day: 7, 10),
    ];

    private static DailyBonus Lightbulbs(int day, int amount) => new(day, [new(GameHintId.Lightbulb, amount)]);
}
