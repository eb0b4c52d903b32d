/*
 * Converts a level's target to and from its stored form, sending all four crystal lists through
 * the crystal mapper, which keeps id and count.
 */
using Kestrova.Zandle.Data.Journey;
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads a stored target.</summary>
public interface IJourneyGameTargetMapper
{
    JourneyGameTarget Map(JourneyGameTargetSerializable record);
}

/// <summary>Turns a target into its stored form.</summary>
public interface IJourneyGameTargetSerializableMapper
{
    JourneyGameTargetSerializable Map(JourneyGameTarget target);
}

/// <inheritdoc />
public sealed class JourneyGameTargetMapper(IJourneyCrystalMapper journeyCrystalMapper) : IJourneyGameTargetMapper
{
    /// <summary>
    /// The cast does not check the number, so a stored type without a named member passes through
    /// as it is. None of the four lists may be null; empty ones give empty lists.
    /// </summary>
    public JourneyGameTarget Map(JourneyGameTargetSerializable record) => new(
        (JourneyGameType)record.Type,
        record.TargetScore,
        record.TargetCrystals.ConvertAll(journeyCrystalMapper.Map),
        record.EasyCrystals.ConvertAll(journeyCrystalMapper.Map),
        record.HardCrystals.ConvertAll(journeyCrystalMapper.Map),
        record.AdditionalCrystals.ConvertAll(journeyCrystalMapper.Map));
}

/// <inheritdoc />
public sealed class JourneyGameTargetSerializableMapper(IJourneyCrystalSerializableMapper journeyCrystalMapper) : IJourneyGameTargetSerializableMapper
{
    /// <summary>
    /// The type is stored as its number, so renumbering JourneyGameType would change the meaning of
    /// saved targets. The four lists share one element type and are told apart by position alone:
    /// swapping two would still compile and store them under the wrong names.
    /// </summary>
    public JourneyGameTargetSerializable Map(JourneyGameTarget target) => new(
        (int)target.Type,
        target.TargetScore,
        target.TargetCrystals.ConvertAll(journeyCrystalMapper.Map),
        target.EasyCrystals.ConvertAll(journeyCrystalMapper.Map),
        target.HardCrystals.ConvertAll(journeyCrystalMapper.Map),
        target.AdditionalCrystals.ConvertAll(journeyCrystalMapper.Map));
}
