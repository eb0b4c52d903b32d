/*
 * Hands out a card header's gradient and foreground colour as environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="CardHeaderView"/>.</summary>
public sealed class CardHeaderViewStyle : Style
{
    /// <summary>
    /// Starts as white to white, so that it is not null when a theme leaves it unset.
    /// </summary>
    public ColorGradient BackgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color ForegroundColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.CardHeaderViewBackgroundGradient, BackgroundGradient),
        new(EnvironmentPropertyId.CardHeaderViewForegroundColor, ForegroundColor),
    ];
}
