/*
 * Gives a header its zone twice, once as the variant and once as the title found by
 * LeagueZoneTitle.
 */
using Kestrova.Common.Presentation.Mappers.Generic;
using Kestrova.Common.Presentation.Models;
using Kestrova.Common.Presentation.UI.Views;

namespace Kestrova.Common.Presentation.UI.Widgets.Binders;

public interface ILeagueZoneHeaderViewBinder
{
    void Bind(LeagueZoneHeaderView view, LeagueZoneVariant zone);
}

/// <summary>Tells on a header what its zone means.</summary>
public sealed class LeagueZoneHeaderViewBinder : ILeagueZoneHeaderViewBinder
{
    public static ILeagueZoneHeaderViewBinder Default => field ??= new LeagueZoneHeaderViewBinder();

    public void Bind(LeagueZoneHeaderView view, LeagueZoneVariant zone)
    {
        view.SetVariant(zone);
        // The title is passed on as it comes; LeagueCardViewBinder turns the same value into text
        // first.
        view.SetZone(LeagueZoneTitle.Of(zone));
    }
}
