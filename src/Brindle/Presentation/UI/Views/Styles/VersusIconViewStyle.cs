/*
 * Supplies the gradient and text colour of the versus badge under the two ids that VersusIconView
 * reads in Invalidate; both sides must keep to the same ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="VersusIconView"/>.</summary>
public sealed class VersusIconViewStyle : Style
{
    public Color TextColor { get; set; }

    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.VersusIconViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.VersusIconViewTextColor, TextColor),
    ];
}
