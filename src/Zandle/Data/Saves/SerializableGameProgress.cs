/*
 * Converts a game's progress to its stored form and back, so the JSON names stay fixed while the
 * domain type remains free of them. From is used before writing and ToProgress after reading.
 */
using System.Text.Json.Serialization;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Saves;

/// <summary>How far a game had come, as it is stored within the game.</summary>
public sealed record SerializableGameProgress(
    [property: JsonPropertyName("_score")] int Score,
    [property: JsonPropertyName("_stage")] int Stage,
    [property: JsonPropertyName("_removedRows")] int RemovedRows,
    [property: JsonPropertyName("_removedNumbers")] int RemovedNumbers,
    [property: JsonPropertyName("_usedAddNumbersHints")] int UsedAddNumbersHints,
    [property: JsonPropertyName("_usedLightbulbHints")] int UsedLightbulbHints,
    [property: JsonPropertyName("_time")] double Time)
{
    /// <summary>
    /// Arguments go by position and six of the seven are ints, so the compiler will not notice two
    /// swapped counters. Keep this order in line with the record's parameters and with ToProgress.
    /// </summary>
    public static SerializableGameProgress From(GameProgress progress) => new(
        progress.Score,
        progress.Stage,
        progress.RemovedRows,
        progress.RemovedNumbers,
        progress.UsedAddNumbersHints,
        progress.UsedLightbulbHints,
        progress.Time);

    public GameProgress ToProgress() => new(Score, Stage, RemovedRows, RemovedNumbers, UsedAddNumbersHints, UsedLightbulbHints, Time);
}
