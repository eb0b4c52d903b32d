/*
 * Describes each statistic by its id, value type and update method; JSON files give the last two
 * by member name, so renaming a member breaks them.
 */
namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The statistics that games keep.</summary>
public sealed record GamePropertiesConfigurationAsset(IReadOnlyList<GamePropertyConfiguration> GameProperties);

public sealed record GamePropertyConfiguration(
    string PropertyId, GamePropertyTypeId PropertyType, GamePropertyUpdateMethodId UpdateMethod);

public enum GamePropertyTypeId : byte
{
    /// <summary>
    /// Zero, hence also the type when a file names none.
    /// </summary>
    Integer = 0,
    BigInteger = 1,
    Double = 2,
    String = 3,
    Long = 4,
}

public enum GamePropertyUpdateMethodId : byte
{
    Ignore = 0,
    Sum = 1,
    Min = 2,
    Max = 3,
    Last = 4,
}
