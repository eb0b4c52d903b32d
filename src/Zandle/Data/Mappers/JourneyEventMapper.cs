/*
 * Converts a whole journey to and from its stored form. Each direction changes the two dates
 * itself and leaves the level to the matching level mapper, which in turn handles the target, the
 * board and its crystals. A null journey stays null both ways.
 */
using System.Diagnostics.CodeAnalysis;
using Kestrova.Core.Extentions;
using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored journey.</summary>
public interface IJourneyInfoMapper
{
    [return: NotNullIfNotNull(nameof(record))]
    JourneyInfo? Map(JourneyInfoSerializable? record);
}

/// <summary>Turns a journey into its stored form.</summary>
public interface IJourneySerializableMapper
{
    [return: NotNullIfNotNull(nameof(journey))]
    JourneyInfoSerializable? Map(JourneyInfo? journey);
}

/// <inheritdoc />
public sealed class JourneyEventMapper(IJourneyGameSaveMapper journeyGameSaveMapper) : IJourneyInfoMapper
{
    [return: NotNullIfNotNull(nameof(record))]
    public JourneyInfo? Map(JourneyInfoSerializable? record) => record is null ? null : new(
        record.StartDateTimestamp.ToDateTime(),
        record.EndDateTimestamp.ToDateTime(),
        record.Started,
        record.Completed,
        journeyGameSaveMapper.Map(record.GameSave));
}

/// <inheritdoc />
public sealed class JourneyEventSerializableMapper(IJourneyGameSaveSerializableMapper journeyGameSaveMapper) : IJourneySerializableMapper
{
    /// <summary>
    /// A journey without a level is written with the Empty level, because the stored text holds no
    /// nulls. The way back does not undo this: such a journey returns with a level whose number is
    /// 0, not with null, so a null check cannot tell the two apart after loading.
    /// </summary>
    [return: NotNullIfNotNull(nameof(journey))]
    public JourneyInfoSerializable? Map(JourneyInfo? journey) => journey is null ? null : new(
        journey.StartDate.ToUnixTimestamp(),
        journey.EndDate.ToUnixTimestamp(),
        journey.Started,
        journey.Completed,
        journeyGameSaveMapper.Map(journey.GameSave) ?? JourneyGameSaveSerializable.Empty);
}
