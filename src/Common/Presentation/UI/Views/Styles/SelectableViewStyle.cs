/*
 * Supplies the foreground colour and background gradient that SelectableView.Invalidate reads by
 * the same ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="SelectableView"/>.</summary>
public sealed class SelectableViewStyle : Style
{
    public Color ForegroundColor { get; set; }

    /// <summary>
    /// With this start value an unset gradient paints white instead of being skipped as null by
    /// SelectableView.Refresh.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.SelectableViewForegroundColor, ForegroundColor),
        new(EnvironmentPropertyId.SelectableViewBackgroundGradient, BackgroundGradient),
    ];
}
