using System.Text.Json;
using System.Text.Json.Serialization;
using Kestrova.Zandle.Data.Saves;

namespace Kestrova.Zandle.Data.Journey;

/// <summary>The journey as it is stored. The text never holds a null: what is missing is written as zeros and empty lists.</summary>
public sealed record JourneyInfoSerializable(
    [property: JsonPropertyName("_startDateTimestamp")] long StartDateTimestamp,
    [property: JsonPropertyName("_endDateTimestamp")] long EndDateTimestamp,
    [property: JsonPropertyName("_started")] bool Started,
    [property: JsonPropertyName("_completed")] bool Completed,
    [property: JsonPropertyName("_gameSave")] JourneyGameSaveSerializable GameSave)
{
    public static JourneyInfoSerializable FromJson(string json) =>
        JsonSerializer.Deserialize(json, JourneyJsonContext.Default.JourneyInfoSerializable)
        ?? throw new JsonException("The text holds no journey.");

    public string ToJson() => JsonSerializer.Serialize(this, JourneyJsonContext.Default.JourneyInfoSerializable);
}

/// <summary>A level of the journey as it is stored.</summary>
public sealed record JourneyGameSaveSerializable(
    [property: JsonPropertyName("_levelNumber")] int LevelNumber,
    [property: JsonPropertyName("_levelProgress")] int LevelProgress,
    [property: JsonPropertyName("_gameOver")] bool GameOver,
    [property: JsonPropertyName("_isLastLevel")] bool IsLastLevel,
    [property: JsonPropertyName("_startTarget")] JourneyGameTargetSerializable StartTarget,
    [property: JsonPropertyName("_currentTarget")] JourneyGameTargetSerializable CurrentTarget,
    [property: JsonPropertyName("_gameSave")] SerializableGameSave GameSave,
    [property: JsonPropertyName("_boardCrystals")] List<GameBoardJourneyCrystalSerializable> BoardCrystals)
{
    public static JourneyGameSaveSerializable Empty => new(
        0, 0, false, false, JourneyGameTargetSerializable.Empty, JourneyGameTargetSerializable.Empty, EmptyGameSave, []);

    /// <summary>A board that was never dealt; its version 0 makes the game deal a new one.</summary>
    public static SerializableGameSave EmptyGameSave => new(0, 0, 0, 0, [], false, false, 0, 0, 0, 0, 0, 0, 0);
}

/// <summary>A level's target as it is stored.</summary>
public sealed record JourneyGameTargetSerializable(
    [property: JsonPropertyName("_type")] int Type,
    [property: JsonPropertyName("_targetScore")] int TargetScore,
    [property: JsonPropertyName("_targetCrystals")] List<JourneyCrystalSerializable> TargetCrystals,
    [property: JsonPropertyName("_easyCrystals")] List<JourneyCrystalSerializable> EasyCrystals,
    [property: JsonPropertyName("_hardCrystals")] List<JourneyCrystalSerializable> HardCrystals,
    [property: JsonPropertyName("_additionalCrystals")] List<JourneyCrystalSerializable> AdditionalCrystals)
{
    public static JourneyGameTargetSerializable Empty => new(0, 0, [], [], [], []);
}

/// <summary>A kind of crystal and its number as they are stored.</summary>
public sealed record JourneyCrystalSerializable(
    [property: JsonPropertyName("_id")] int Id,
    [property: JsonPropertyName("_count")] int Count);

/// <summary>A crystal on the board as it is stored.</summary>
public sealed record GameBoardJourneyCrystalSerializable(
    [property: JsonPropertyName("_id")] int Id,
    [property: JsonPropertyName("_numberId")] int NumberId);

[JsonSerializable(typeof(JourneyInfoSerializable))]
internal sealed partial class JourneyJsonContext : JsonSerializerContext;
