/*
 * Turns a footer's gradient and its unsafe area colour into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="FooterView"/>.</summary>
public sealed class FooterViewStyle : Style
{
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    /// <summary>
    /// Set apart from the gradient: changing BackgroundGradient does not change this colour, so a
    /// theme must keep the two matched.
    /// </summary>
    public Color UnsafeAreaColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.FooterViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.FooterViewUnsafeAreaColor, UnsafeAreaColor),
    ];
}
