/*
 * Supplies the gradient and two colours that SubHeaderView.Invalidate reads by the same ids.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="SubHeaderView"/>.</summary>
public sealed class SubHeaderViewStyle : Style
{
    /// <summary>
    /// SubHeaderView passes its gradient on without a null check, so this start value matters when
    /// a theme sets none.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color TextColor { get; set; }

    public Color LightStrikeColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.SubHeaderViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.SubHeaderViewTextColor, TextColor),
        new(EnvironmentPropertyId.SubHeaderViewLightStrikeColor, LightStrikeColor),
    ];
}
