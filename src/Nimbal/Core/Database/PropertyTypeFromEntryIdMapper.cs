/*
 * Turns a stored type id into the enum value by which EntryValueDeserializer chooses its parser.
 */
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Core.Database;

/// <summary>Reads the id under which the database knows a kind of value.</summary>
public sealed class PropertyTypeFromEntryIdMapper : IMapper<string, GamePropertyType>
{
    /// <summary>
    /// The match is exact and case-sensitive: "big_integer" gives BigInteger, while "Integer", an
    /// empty text or null ends in the exception.
    /// </summary>
    public GamePropertyType Map(string input) => input switch
    {
        GamesPropertiesTypesScheme.Ids.IntegerId => GamePropertyType.Integer,
        GamesPropertiesTypesScheme.Ids.LongId => GamePropertyType.Long,
        GamesPropertiesTypesScheme.Ids.BigIntegerId => GamePropertyType.BigInteger,
        GamesPropertiesTypesScheme.Ids.DoubleId => GamePropertyType.Double,
        GamesPropertiesTypesScheme.Ids.StringId => GamePropertyType.String,
        _ => throw new NotImplementedException($"'{input}' is not supported for mapping!"),
    };
}
