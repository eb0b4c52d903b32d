/*
 * Words the move between two leagues by comparing indexes, where higher is better: from 2 to 3
 * reads as promoted, 3 to 2 as relegated.
 */
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeagueResultMapper : ILeagueResultMapper
{
    public static ILeagueResultMapper Default { get; } = new LeagueResultMapper();

    public string Map(int prevLeague, int currentLeague) => currentLeague.CompareTo(prevLeague) switch
    {
        > 0 => StringId.LeaguePromotedText.ToText(),
        0 => StringId.LeagueStayedText.ToText(),
        < 0 => StringId.LeagueRelegatedText.ToText(),
    };
}
