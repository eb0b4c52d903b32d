/*
 * Hands out a dialog background's gradient and its solid colour as two separate environment
 * properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="DialogBackgroundView"/>.</summary>
public sealed class DialogBackgroundViewStyle : Style
{
    /// <summary>
    /// Not null even when unset, unlike a gradient without a start value; SolidColor is not derived
    /// from it.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color SolidColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.DialogBackgroundViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.DialogBackgroundViewSolidColor, SolidColor),
    ];
}
