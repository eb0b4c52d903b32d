/*
 * Turns the gradient and two colours of the premium indicator into environment properties.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Styles;

/// <summary>One theme's look of a <see cref="IndicatorPremiumView"/>.</summary>
public sealed class IndicatorPremiumViewStyle : Style
{
    /// <summary>
    /// The spelling differs from that of the id it goes out under,
    /// IndicatorPremiumViewForegroundGradient, so a search by name must cover both.
    /// </summary>
    public ColorGradient ForgroundGradient { get; set; } = new(Color.White, Color.White);

    public Color BackgroundColor { get; set; }

    public Color ShadowColor { get; set; }

    public override List<EnvironmentProperty> GetEnvironmentProperties() =>
    [
        new(EnvironmentPropertyId.IndicatorPremiumViewForegroundGradient, ForgroundGradient),
        new(EnvironmentPropertyId.IndicatorPremiumViewBackgroundColor, BackgroundColor),
        new(EnvironmentPropertyId.IndicatorPremiumViewShadowColor, ShadowColor),
    ];
}
