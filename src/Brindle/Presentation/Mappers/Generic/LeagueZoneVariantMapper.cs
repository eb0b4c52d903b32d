/*
 * Translates a player's league zone into the view's variant: Up means promotion, Down means
 * elimination, and any other value is shown as safe.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeagueZoneVariantMapper : ILeagueZoneVariantMapper
{
    public static ILeagueZoneVariantMapper Default { get; } = new LeagueZoneVariantMapper();

    public LeagueZoneVariant Map(LeagueZone zone) => zone switch
    {
        LeagueZone.Up => LeagueZoneVariant.Promotion,
        LeagueZone.Down => LeagueZoneVariant.Elimination,
        _ => LeagueZoneVariant.Safe,
    };
}
