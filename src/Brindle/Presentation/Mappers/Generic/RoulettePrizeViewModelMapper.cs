/*
 * Prepares roulette prizes for display and marks the active one by comparing ids.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class RoulettePrizeViewModelMapper : IRoulettePrizeViewModelMapper
{
    public static IRoulettePrizeViewModelMapper Default { get; } = new RoulettePrizeViewModelMapper();

    /// <summary>
    /// Null prizes give an empty list, and order is kept. If activePrizeId matches no prize, none
    /// is marked active.
    /// </summary>
    public List<RoulettePrizeViewModel> Map(IEnumerable<SpinScoreMultiplierRoulettePrize>? prizes, int activePrizeId) =>
        [.. (prizes ?? []).Select(prize => Map(prize, activePrizeId))];

    public RoulettePrizeViewModel Map(SpinScoreMultiplierRoulettePrize prize, int activePrizeId) => new(prize.Id)
    {
        Multiplier = prize.Multiplier,
        IsBigWin = prize.IsBigWin,
        IsActive = prize.Id == activePrizeId,
    };
}
