/*
 * Paints the premium badge from the theme: Invalidate fetches the foreground's gradient and the
 * colours of background and shadow, keeps them in the properties and hands over to Refresh. Each
 * part is an array, so one badge can have several graphics that share a look.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The badge of what only premium players have.</summary>
public class IndicatorPremiumView() : StyledView(StyleGroupId.IndicatorPremiumView)
{
    public GradientEffect[]? Foreground { get; set; }

    public Graphic[]? Background { get; set; }

    public Graphic[]? Shadow { get; set; }

    public ColorGradient? ForgroundGradient { get; private set; }

    public Color BackgroundColor { get; private set; }

    public Color ShadowColor { get; private set; }

    public override void Invalidate()
    {
        ForgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.IndicatorPremiumViewForegroundGradient);
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.IndicatorPremiumViewBackgroundColor);
        ShadowColor = GetEnvironmentColor(EnvironmentPropertyId.IndicatorPremiumViewShadowColor);
        Refresh();
    }

    /// <summary>
    /// Uses only the kept values, so it can repaint newly assigned graphics without another look
    /// into the environment.
    /// </summary>
    public void Refresh()
    {
        Foreground.SetGradient(ForgroundGradient);
        Background.SetColor(BackgroundColor);
        Shadow.SetColor(ShadowColor);
    }
}
