/*
 * Builds a 44 by 44 surface with an icon at 0.6 of that size, 26.4, in its middle; the view sits
 * on the surface's own object, so SetVisible hides sign and icon together.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Tells by a small sign where a place in the league leads.</summary>
public sealed class LeagueZoneIconView : View
{
    public const float Size = 44;

    public static LeagueZoneIconView Build(SceneObject parent, string icon, Color background, Color foreground)
    {
        var circle = Kit.Surface(parent, background, name: "Zone").Object;
        circle.Transform.Center(Size, Size);
        Kit.Icon(circle, icon, Size * 0.6f, foreground).Transform.Center(Size * 0.6f, Size * 0.6f);
        return circle.Add<LeagueZoneIconView>();
    }

    public void SetVisible(bool active) => Object.SetActive(active);
}
