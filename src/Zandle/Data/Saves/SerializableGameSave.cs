using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Zandle.Data.Saves;

/// <summary>A game as it is stored. A member missing from the text reads as 0, false or an empty list.</summary>
public sealed record SerializableGameSave(
    [property: JsonPropertyName("_version")] int Version,
    [property: JsonPropertyName("_gameStage")] int GameStage,
    [property: JsonPropertyName("_gameScore")] int GameScore,
    [property: JsonPropertyName("_addNumbersHintCount")] int AddNumbersHintCount,
    [property: JsonPropertyName("_gameBoardNumbers")] List<SerializableGameBoardNumber> GameBoardNumbers,
    [property: JsonPropertyName("_bestScoreWasSet")] bool BestScoreWasSet,
    [property: JsonPropertyName("_isReviveUsed")] bool IsReviveUsed,
    [property: JsonPropertyName("_successfulPairsSequenceLength")] int SuccessfulPairsSequenceLength,
    [property: JsonPropertyName("_pendingTournamentDeltaGameScore")] int PendingTournamentDeltaGameScore,
    [property: JsonPropertyName("_gameTime")] double GameTime,
    [property: JsonPropertyName("_removedRows")] int RemovedRows,
    [property: JsonPropertyName("_removedNumbers")] int RemovedNumbers,
    [property: JsonPropertyName("_usedAddNumbersHints")] int UsedAddNumbersHints,
    [property: JsonPropertyName("_usedLightbulbHints")] int UsedLightbulbHints)
{
    /// <summary>Left out when there was none, as in games stored by earlier versions.</summary>
    [JsonPropertyName("_bestScoreToBeat")]
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public int BestScoreToBeat { get; init; }

    /// <summary>Left out when the statistics know all of the game, as in games stored by earlier versions.</summary>
    [JsonPropertyName("_reported")]
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public SerializableGameProgress? Reported { get; init; }

    public static SerializableGameSave FromJson(string json)
    {
        var save = JsonSerializer.Deserialize(json, GameSaveJsonContext.Default.SerializableGameSave)
            ?? throw new JsonException("The text holds no saved game.");
        return save with { GameBoardNumbers = save.GameBoardNumbers ?? [] };
    }

    public string ToJson() => JsonSerializer.Serialize(this, GameSaveJsonContext.Default.SerializableGameSave);
}
