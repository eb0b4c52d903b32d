/*
 * Turns a game into the record that is stored, cell by cell through the cell mapper, as the
 * reverse of GameSaveMapper. A value added to the game must be carried by both, or it is lost on
 * the next load.
 */
using Kestrova.Zandle.Data.Saves;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Turns a game into its stored form.</summary>
public interface ISerializableGameSaveMapper
{
    SerializableGameSave Map(GameSave gameSave);
}

/// <inheritdoc />
public sealed class SerializableGameSaveMapper(ISerializableGameBoardNumberMapper gameBoardNumberMapper) : ISerializableGameSaveMapper
{
    /// <summary>
    /// ConvertAll builds a new list, so cells added to the game later do not reach this record.
    /// Reported is converted only when there is one; otherwise null is stored, which GameSaveMapper
    /// reads back as null.
    /// </summary>
    public SerializableGameSave Map(GameSave gameSave) => new(
        gameSave.Version,
        gameSave.GameStage,
        gameSave.GameScore,
        gameSave.AddNumbersHintCount,
        gameSave.GameBoardNumbers.ConvertAll(gameBoardNumberMapper.Map),
        gameSave.BestScoreWasSet,
        gameSave.IsReviveUsed,
        gameSave.SuccessfulPairsSequenceLength,
        gameSave.PendingTournamentDeltaGameScore,
        gameSave.GameTime,
        gameSave.RemovedRows,
        gameSave.RemovedNumbers,
        gameSave.UsedAddNumbersHints,
        gameSave.UsedLightbulbHints)
    {
        BestScoreToBeat = gameSave.BestScoreToBeat,
        Reported = gameSave.Reported is { } reported ? SerializableGameProgress.From(reported) : null,
    };
}
