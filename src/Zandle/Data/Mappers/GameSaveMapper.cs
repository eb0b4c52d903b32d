/*
 * Rebuilds a game from its stored form, the reverse of SerializableGameSaveMapper. Text is first
 * parsed into a record and then takes the same path as a record handed in directly, with each cell
 * going through the cell mapper.
 */
using System.Diagnostics.CodeAnalysis;
using Kestrova.Zandle.Data.Saves;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored game.</summary>
public interface IGameSaveMapper
{
    GameSave Map(string json);

    [return: NotNullIfNotNull(nameof(gameSave))]
    GameSave? Map(SerializableGameSave? gameSave);
}

/// <inheritdoc />
public sealed class GameSaveMapper(IGameBoardNumberMapper gameBoardNumberMapper) : IGameSaveMapper
{
    /// <summary>
    /// The parsed record is not null, and NotNullIfNotNull on the other overload lets the compiler
    /// accept its result as a GameSave.
    /// </summary>
    public GameSave Map(string json) => Map(SerializableGameSave.FromJson(json));

    /// <summary>
    /// A null record gives null. The arguments are positional and the cells come second here but
    /// fifth in the stored record, so copy the order with care. The list of cells must not be null;
    /// a missing Reported stays null.
    /// </summary>
    [return: NotNullIfNotNull(nameof(gameSave))]
    public GameSave? Map(SerializableGameSave? gameSave) => gameSave is null ? null : new(
        gameSave.Version,
        gameSave.GameBoardNumbers.ConvertAll(gameBoardNumberMapper.Map),
        gameSave.GameStage,
        gameSave.GameScore,
        gameSave.AddNumbersHintCount,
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
        Reported = gameSave.Reported?.ToProgress(),
    };
}
