/*
 * Picks the string id that names a league zone, leaving ToText to the caller; zones besides
 * promotion and elimination count as safe.
 */
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <summary>Says what the zones of a league mean.</summary>
public static class LeagueZoneTitle
{
    public static StringId Of(LeagueZoneVariant zone) => zone switch
    {
        LeagueZoneVariant.Promotion => StringId.LeagueZonePromotion,
        LeagueZoneVariant.Elimination => StringId.LeagueZoneElimination,
        _ => StringId.LeagueZoneSafe,
    };
}
