using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers;

/// <summary>Puts statistics into words: a name and a value for each row.</summary>
public interface IGameStatisticsRowsMapper
{
    /// <param name="statistics">None while they are not known: the names then stand alone.</param>
    List<KeyValuePair<string, string>> Map(GameStatisticsViewModel? statistics);
}
