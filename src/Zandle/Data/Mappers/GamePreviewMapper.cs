/*
 * Flattens one game's statistics into a list of name and value pairs, using the names in
 * GamePropertyId that ZandleGameStatisticsMapper looks for when it reads a player's list.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Turns a game's statistics into the back end's named values.</summary>
public interface IGamePreviewMapper
{
    List<GamePropertyValue> Map(GameStatistics gameStatistics);
}

/// <inheritdoc />
public sealed class GamePreviewMapper : IGamePreviewMapper
{
    /// <summary>
    /// A game counts towards the total only once it is over: a finished game sends 1 for
    /// TotalGames, one still being played sends 0, while its other values are sent either way.
    /// </summary>
    public List<GamePropertyValue> Map(GameStatistics gameStatistics) =>
    [
        Value(GamePropertyId.TotalGames, gameStatistics.GameOver ? 1 : 0),
        Value(GamePropertyId.TotalScore, gameStatistics.GameScore),
        Value(GamePropertyId.MaxScore, gameStatistics.MaxScore),
        Value(GamePropertyId.GameStage, gameStatistics.MaxStage),
        Value(GamePropertyId.TotalStages, gameStatistics.GameStage),
        Value(GamePropertyId.MaxStage, gameStatistics.MaxStage),
        Value(GamePropertyId.TotalGameTime, gameStatistics.GameTime),
        Value(GamePropertyId.TotalRemovedRows, gameStatistics.RemovedRows),
        Value(GamePropertyId.TotalRemovedNumbers, gameStatistics.RemovedNumbers),
        Value(GamePropertyId.TotalAddNumbersHints, gameStatistics.UsedAddNumbersHints),
        Value(GamePropertyId.TotalLightbulbHints, gameStatistics.UsedLightbulbHints),
    ];

    /// <summary>
    /// The value travels as an object and keeps its runtime type. That type matters, as
    /// ZandleGameStatisticsMapper casts to exactly int, or to double for the game time.
    /// </summary>
    private static GamePropertyValue Value(string id, object value) => new(id, new(value));
}
