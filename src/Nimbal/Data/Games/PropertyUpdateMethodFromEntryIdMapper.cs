/*
 * Turns the stored id of an update method into its enum value. The comparison is exact, so another
 * casing, an unknown id or null ends in the exception, and a new method needs its own arm here
 * before its id can be read.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Games;

/// <summary>Reads the stored name of an update method.</summary>
public sealed class PropertyUpdateMethodFromEntryIdMapper : IMapper<string, GamePropertyUpdateMethod>
{
    public GamePropertyUpdateMethod Map(string input) => input switch
    {
        GamesPropertiesUpdateMethodsScheme.Ids.IgnoreId => GamePropertyUpdateMethod.Ignore,
        GamesPropertiesUpdateMethodsScheme.Ids.SumId => GamePropertyUpdateMethod.Sum,
        GamesPropertiesUpdateMethodsScheme.Ids.MinId => GamePropertyUpdateMethod.Min,
        GamesPropertiesUpdateMethodsScheme.Ids.MaxId => GamePropertyUpdateMethod.Max,
        GamesPropertiesUpdateMethodsScheme.Ids.LastId => GamePropertyUpdateMethod.Last,
        _ => throw new NotImplementedException($"'{input}' is not supported for mapping!"),
    };
}
