/*
 * Runs one list through the same inner mapper twice, by game id: first for the summary, then for
 * the classic game.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a player's statistics of this game and over all games.</summary>
public interface IZandleUserGameStatisticsMapper
{
    ZandleUserStatistics Map(IReadOnlyList<UserGameStatisticsItem>? items);
}

/// <inheritdoc />
public sealed class ZandleUserGameStatisticsMapper : IZandleUserGameStatisticsMapper
{
    private const string ClassicGameId = "classic";

    private readonly ZandleGameStatisticsMapper _gameStatisticsMapper = new();

    /// <summary>
    /// A null list is not handled here but passed on to the inner mapper both times.
    /// </summary>
    public ZandleUserStatistics Map(IReadOnlyList<UserGameStatisticsItem>? items) =>
        new(_gameStatisticsMapper.Map(GameId.Summary, items), _gameStatisticsMapper.Map(ClassicGameId, items));
}
