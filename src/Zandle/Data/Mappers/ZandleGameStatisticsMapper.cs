/*
 * Gathers one game's statistics from a player's mixed list of items. Map starts from the empty
 * statistics and lets With lay each matching item over them, so a value the list lacks keeps its
 * empty default.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Picks the statistics of one game out of a player's list.</summary>
public interface IZandleGameStatisticsMapper
{
    ZandleGameStatistics Map(string game, IReadOnlyList<UserGameStatisticsItem>? items);
}

/// <inheritdoc />
public sealed class ZandleGameStatisticsMapper : IZandleGameStatisticsMapper
{
    /// <summary>
    /// A null list gives the empty statistics. For "classic", an item with max_score 900 sets
    /// MaxScore to 900, while an item of another game is passed over. When an id occurs twice, the
    /// later item wins.
    /// </summary>
    public ZandleGameStatistics Map(string game, IReadOnlyList<UserGameStatisticsItem>? items)
    {
        var statistics = ZandleGameStatistics.Empty;
        foreach (var item in items ?? [])
        {
            if (item.GameId == game)
                statistics = With(statistics, item.GamePropertyValue.GamePropertyId, item.GamePropertyValue.PropertyValue.Value);
        }

        return statistics;
    }

    /// <summary>
    /// Returns a changed copy, so the caller has to keep the result. The casts unbox and need the
    /// exact type: an int where the game time expects a double throws, as does a long in place of
    /// an int. Ids without a case leave the statistics as they are.
    /// </summary>
    private static ZandleGameStatistics With(ZandleGameStatistics statistics, string id, object value) => id switch
    {
        GamePropertyId.TotalGames => statistics with { TotalGames = (int)value },
        GamePropertyId.TotalScore => statistics with { TotalScore = (int)value },
        GamePropertyId.MaxScore => statistics with { MaxScore = (int)value },
        GamePropertyId.GameStage => statistics with { GameStage = (int)value },
        GamePropertyId.TotalStages => statistics with { TotalStages = (int)value },
        GamePropertyId.MaxStage => statistics with { MaxStage = (int)value },
        GamePropertyId.TotalGameTime => statistics with { TotalGameTime = (double)value },
        GamePropertyId.TotalRemovedRows => statistics with { TotalRemovedRows = (int)value },
        GamePropertyId.TotalRemovedNumbers => statistics with { TotalRemovedNumbers = (int)value },
        GamePropertyId.TotalAddNumbersHints => statistics with { TotalAddNumbersHints = (int)value },
        GamePropertyId.TotalLightbulbHints => statistics with { TotalLightbulbHints = (int)value },
        _ => statistics,
    };
}
