/*
 * Turns a header's gradient and its three single colours into environment properties under the
 * HeaderView ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="HeaderView"/>.</summary>
public sealed class HeaderViewStyle : Style
{
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color LightStrikeColor { get; set; }

    public Color UnsafeAreaColor { get; set; }

    public Color TextColor { get; set; }

    /// <summary>
    /// SubHeaderView has ids of its own for its gradient, text and light strike, so values set here
    /// do not reach it through these entries; a theme must set both styles.
    /// </summary>
    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.HeaderViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.HeaderViewUnsafeAreaColor, UnsafeAreaColor),
        new(EnvironmentPropertyId.HeaderViewLightStrikeColor, LightStrikeColor),
        new(EnvironmentPropertyId.HeaderViewTextColor, TextColor),
    ];
}
