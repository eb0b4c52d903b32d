/*
 * Hands out two gradients, one for the background and one for the outline, as environment
 * properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="ContentBackgroundView"/>.</summary>
public sealed class ContentBackgroundViewStyle : Style
{
    /// <summary>
    /// Both gradients start as white to white, so a style that sets only one of them still gives a
    /// value for the other.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public ColorGradient OutlineGradient { get; set; } = new(Color.White, Color.White);

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.ContentBackgroundViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.ContentBackgroundViewOutlineGradient, OutlineGradient),
    ];
}
