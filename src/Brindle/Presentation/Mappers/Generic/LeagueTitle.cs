/*
 * Builds a league's localized title from its division and, optionally, its tier.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>What a league is called in the player's language.</summary>
public static class LeagueTitle
{
    /// <summary>
    /// An unknown division has an empty name, so tier 3 would give " 3"; Trim removes the space and
    /// leaves "3". Known divisions keep the space between name and tier.
    /// </summary>
    public static string Of(DivisionType division, int tier) => $"{Of(division)} {tier}".Trim();

    public static string Of(DivisionType division) => division switch
    {
        DivisionType.Gold => StringId.LeagueGold.ToText(),
        DivisionType.Emerald => StringId.LeagueEmerald.ToText(),
        DivisionType.Amethyst => StringId.LeagueAmethyst.ToText(),
        DivisionType.Ruby => StringId.LeagueRuby.ToText(),
        DivisionType.Sapphire => StringId.LeagueSapphire.ToText(),
        _ => string.Empty,
    };
}
