/*
 * Converts one level of the journey to and from its stored form, as the middle step between the
 * journey mappers and those for targets, games and crystals. Both targets go through the same
 * target mapper. Writing fills gaps with empty values, and reading accepts missing ones.
 */
using System.Diagnostics.CodeAnalysis;
using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored level of the journey.</summary>
public interface IJourneyGameSaveMapper
{
    [return: NotNullIfNotNull(nameof(record))]
    JourneyGameSave? Map(JourneyGameSaveSerializable? record);
}

/// <summary>Turns a level of the journey into its stored form.</summary>
public interface IJourneyGameSaveSerializableMapper
{
    [return: NotNullIfNotNull(nameof(level))]
    JourneyGameSaveSerializable? Map(JourneyGameSave? level);
}

/// <inheritdoc />
public sealed class JourneyGameSaveMapper(
    IGameSaveMapper gameSaveMapper,
    IJourneyGameTargetMapper journeyGameTargetMapper,
    IGameBoardJourneyCrystalMapper gameBoardJourneyCrystalMapper) : IJourneyGameSaveMapper
{
    /// <summary>
    /// Only a null record, game or crystal list is passed on as null; both targets must be present,
    /// since the target mapper reads them without a check.
    /// </summary>
    [return: NotNullIfNotNull(nameof(record))]
    public JourneyGameSave? Map(JourneyGameSaveSerializable? record) => record is null ? null : new(
        record.LevelNumber,
        record.LevelProgress,
        record.GameOver,
        record.IsLastLevel,
        journeyGameTargetMapper.Map(record.StartTarget),
        journeyGameTargetMapper.Map(record.CurrentTarget),
        gameSaveMapper.Map(record.GameSave),
        record.BoardCrystals?.ConvertAll(gameBoardJourneyCrystalMapper.Map));
}

/// <inheritdoc />
public sealed class JourneyGameSaveSerializableMapper(
    ISerializableGameSaveMapper gameSaveMapper,
    IJourneyGameTargetSerializableMapper journeyGameTargetMapper,
    IGameBoardJourneyCrystalSerializableMapper gameBoardJourneyCrystalMapper) : IJourneyGameSaveSerializableMapper
{
    /// <summary>
    /// A missing game is written as EmptyGameSave and missing crystals as an empty list. After a
    /// round trip a level that had neither therefore holds a game with version 0 and no cells, and
    /// a crystal list of length 0 in place of null. Code that loads a level has to look at the
    /// version, not for null, to know that no board was dealt.
    /// </summary>
    [return: NotNullIfNotNull(nameof(level))]
    public JourneyGameSaveSerializable? Map(JourneyGameSave? level) => level is null ? null : new(
        level.LevelNumber,
        level.LevelProgress,
        level.GameOver,
        level.IsLastLevel,
        journeyGameTargetMapper.Map(level.StartTarget),
        journeyGameTargetMapper.Map(level.CurrentTarget),
        level.GameSave is { } gameSave ? gameSaveMapper.Map(gameSave) : JourneyGameSaveSerializable.EmptyGameSave,
        level.GameSaveJourneyCrystals?.ConvertAll(gameBoardJourneyCrystalMapper.Map) ?? []);
}
