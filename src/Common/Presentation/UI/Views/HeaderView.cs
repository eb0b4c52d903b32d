/*
 * Dresses a screen's header in the theme's colours. Invalidate reads three colours and a gradient
 * from the environment into the properties and then calls Refresh, which puts the kept values on
 * the assigned graphics. Graphics assigned later stay unpainted until one of the two runs again.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The bar along a screen's upper edge, up to where the display ends.</summary>
public class HeaderView() : StyledView(StyleGroupId.HeaderView)
{
    public Graphic? UnsafeArea { get; set; }

    public Graphic? LightStrike { get; set; }

    public GradientEffect? Background { get; set; }

    public Graphic[]? Texts { get; set; }

    public Color UnsafeAreaColor { get; private set; }

    public Color LightStrikeColor { get; private set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color TextColor { get; private set; }

    public override void Invalidate()
    {
        UnsafeAreaColor = GetEnvironmentColor(EnvironmentPropertyId.HeaderViewUnsafeAreaColor);
        LightStrikeColor = GetEnvironmentColor(EnvironmentPropertyId.HeaderViewLightStrikeColor);
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.HeaderViewBackgroundGradient);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.HeaderViewTextColor);
        Refresh();
    }

    /// <summary>
    /// Reads nothing from the environment: it repaints with the values of the last Invalidate,
    /// which before the first one are defaults.
    /// </summary>
    public void Refresh()
    {
        UnsafeArea.SetColor(UnsafeAreaColor);
        LightStrike.SetColor(LightStrikeColor);
        Background.SetGradient(BackgroundGradient);
        Texts.SetColor(TextColor);
    }
}
