/*
 * Gives the emblem path of a league division by joining the "Leagues" folder to a fixed sprite
 * name, so Ruby gives "Leagues/league_ruby". A division without its own case gets
 * "Leagues/league_unknown" instead of an exception.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class DivisionImagePathMapper : ResourcesPathMapper, IDivisionImagePathMapper
{
    public static IDivisionImagePathMapper Default { get; } = new DivisionImagePathMapper();

    public string Map(DivisionType division) => GetResourcesPath("Leagues", division switch
    {
        DivisionType.Gold => "league_gold",
        DivisionType.Emerald => "league_emerald",
        DivisionType.Amethyst => "league_amethyst",
        DivisionType.Ruby => "league_ruby",
        DivisionType.Sapphire => "league_sapphire",
        _ => "league_unknown",
    });
}
