/*
 * Supplies the three colours that RoundButton.Invalidate reads by the same ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="RoundButton"/>.</summary>
public sealed class RoundButtonStyle : Style
{
    public Color IconColor { get; set; }

    /// <summary>
    /// Top and bottom are single colours here; RoundButton joins them into a gradient when it
    /// paints. The ids spell Background differently.
    /// </summary>
    public Color BackgorundTopColor { get; set; }

    public Color BackgorundBottomColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.RoundButtonIconColor, IconColor),
        new(EnvironmentPropertyId.RoundButtonBackgroundTopColor, BackgorundTopColor),
        new(EnvironmentPropertyId.RoundButtonBackgroundBottomColor, BackgorundBottomColor),
    ];
}
