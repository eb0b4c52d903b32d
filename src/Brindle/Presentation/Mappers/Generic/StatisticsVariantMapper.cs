/*
 * Picks the section of statistics for a type by a fixed switch that keeps no state.
 */
using Kestrova.Common.Domain.Entities.Brindle;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class StatisticsVariantMapper : IStatisticsVariantMapper
{
    public static IStatisticsVariantMapper Default { get; } = new StatisticsVariantMapper();

    /// <summary>
    /// A type without an arm of its own, None included, lands in Overview, so a new type shows
    /// there until it gets one.
    /// </summary>
    public StatisticsVariant Map(GameStatisticsType type) => type switch
    {
        GameStatisticsType.AllFives => StatisticsVariant.AllFives,
        GameStatisticsType.Draw => StatisticsVariant.Draw,
        GameStatisticsType.Block => StatisticsVariant.Block,
        _ => StatisticsVariant.Overview,
    };
}
