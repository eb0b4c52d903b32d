/*
 * Adds three zone signs to the common player row: up for promotion, a dash for safety, down for
 * elimination. Build creates all of them in advance and hides them, and SetZoneVisible then
 * chooses what is seen.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A player's row in the table of a league, with a sign of where the place leads.</summary>
public sealed class LeaguePlayerItemView : PlayerItemView
{
    private LeagueZoneIconView _promotionZoneView = null!;
    private LeagueZoneIconView _safetyZoneView = null!;
    private LeagueZoneIconView _eliminationZoneView = null!;

    public static LeaguePlayerItemView Build(SceneObject parent)
    {
        var view = Build<LeaguePlayerItemView>(parent, LeagueZoneIconView.Size);
        view._promotionZoneView = Zone(Icons.ArrowUp, Palette.DoneSoft, Palette.DoneInk);
        view._safetyZoneView = Zone(Icons.Minus, Palette.Track, Palette.MutedInk);
        view._eliminationZoneView = Zone(Icons.ArrowDown, Palette.Danger.WithAlpha(0.16f), Palette.Danger);
        // Only possible once all three signs exist, since the call touches each of them.
        view.SetZoneVisible(elimination: false, promotion: false, safety: false);
        return view;

        LeagueZoneIconView Zone(string icon, Color background, Color foreground)
        {
            var zone = LeagueZoneIconView.Build(view.Object, icon, background, foreground);
            // The signs share one spot at the right edge, so two shown at once would cover each
            // other.
            zone.Transform.Place(new(1, 0.5f), LeagueZoneIconView.Size, LeagueZoneIconView.Size, -20);
            return zone;
        }
    }

    /// <summary>
    /// Pass at most one true. The arguments are best named, as three bools in a row are easily
    /// swapped.
    /// </summary>
    public void SetZoneVisible(bool elimination, bool promotion, bool safety)
    {
        _eliminationZoneView.SetVisible(elimination);
        _promotionZoneView.SetVisible(promotion);
        _safetyZoneView.SetVisible(safety);
    }
}
