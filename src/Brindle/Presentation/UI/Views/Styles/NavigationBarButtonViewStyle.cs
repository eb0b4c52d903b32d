/*
 * Pairs the colours of a navigation bar button with their environment ids: content when active and
 * when idle, the light and its two edges, and the active background.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="NavigationBarButtonView"/>.</summary>
public sealed class NavigationBarButtonViewStyle : Style
{
    public Color ActiveContentColor { get; set; }

    public Color IdleContentColor { get; set; }

    public Color LightColor { get; set; }

    public Color EdgeLightColor { get; set; }

    public Color EdgeDarkColor { get; set; }

    public Color ActiveBackgroundColor { get; set; }

    /// <summary>
    /// All six are listed whatever the button's state, since the style knows nothing of it. A
    /// colour left unset goes in as the default value of Color rather than being left out.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.NavigationBarButtonActiveContentColor, ActiveContentColor),
        new(EnvironmentPropertyId.NavigationBarButtonIdleContentColor, IdleContentColor),
        new(EnvironmentPropertyId.NavigationBarButtonLightColor, LightColor),
        new(EnvironmentPropertyId.NavigationBarButtonEdgeLightColor, EdgeLightColor),
        new(EnvironmentPropertyId.NavigationBarButtonEdgeDarkColor, EdgeDarkColor),
        new(EnvironmentPropertyId.NavigationBarButtonActiveBackgroundColor, ActiveBackgroundColor),
    ];
}
