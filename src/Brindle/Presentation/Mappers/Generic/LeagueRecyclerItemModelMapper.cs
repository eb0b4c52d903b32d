/*
 * Flattens league members into one list of zone headers, each followed by its players.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Presentation.Models;

namespace Kestrova.Common.Presentation.Mappers.Generic;

/// <inheritdoc />
public sealed class LeagueRecyclerItemModelMapper(ILeaguePlayerViewModelMapper players) : ILeagueRecyclerItemModelMapper
{
    /// <summary>
    /// The array order is the display order: promotion, safe, elimination. Members whose zone is
    /// not listed here do not appear.
    /// </summary>
    private static readonly (LeagueZone Zone, LeagueZoneVariant Header)[] s_zones =
    [
        (LeagueZone.Up, LeagueZoneVariant.Promotion),
        (LeagueZone.Safe, LeagueZoneVariant.Safe),
        (LeagueZone.Down, LeagueZoneVariant.Elimination),
    ];

    public static ILeagueRecyclerItemModelMapper Default { get; } = new LeagueRecyclerItemModelMapper(LeaguePlayerViewModelMapper.Default);

    public List<LeagueRecyclerItemViewModel> Map(List<LeaguePlayer> members, List<Award> awards)
    {
        List<LeagueRecyclerItemViewModel> items = [];
        foreach (var (zone, header) in s_zones)
        {
            // FindAll keeps the incoming order within a zone, so sorting is up to the caller.
            // Members Down, Up, Up give a promotion header, two players, an elimination header and
            // one player; the empty safe zone gets no header.
            var group = members.FindAll(member => member.Zone == zone);
            if (group.Count == 0)
                continue;
            items.Add(new(header));
            items.AddRange(group.Select(member => new LeagueRecyclerItemViewModel(players.Map(member, awards, includeInventory: false))));
        }

        return items;
    }
}
