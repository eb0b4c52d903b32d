/*
 * Hands out the tab header's light strike and background colours as environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="TabsHeaderView"/>.</summary>
public sealed class TabsHeaderViewStyle : Style
{
    public Color LightStrikeColor { get; set; }

    /// <summary>
    /// A plain colour, not a gradient as in HeaderViewStyle and SubHeaderViewStyle.
    /// </summary>
    public Color BackgroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.TabsHeaderViewLightStrikeColor, LightStrikeColor),
        new(EnvironmentPropertyId.TabsHeaderViewBackgroundColor, BackgroundColor),
    ];
}
