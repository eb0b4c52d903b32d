/*
 * Paints the footer's bar with a gradient and the unsafe area with a separate plain colour, both
 * fetched by Invalidate and applied by Refresh.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The bar along a screen's lower edge, down to where the display ends.</summary>
public class FooterView() : StyledView(StyleGroupId.FooterView)
{
    public GradientEffect? Background { get; set; }

    public Graphic? UnsafeArea { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color UnsafeAreaColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.FooterViewBackgroundGradient);
        UnsafeAreaColor = GetEnvironmentColor(EnvironmentPropertyId.FooterViewUnsafeAreaColor);
        Refresh();
    }

    /// <summary>
    /// Call this after replacing a graphic; after a theme change call Invalidate, which ends here
    /// too.
    /// </summary>
    public void Refresh()
    {
        Background.SetGradient(BackgroundGradient);
        UnsafeArea.SetColor(UnsafeAreaColor);
    }
}
