/*
 * Paints a dialog's card from the theme, a gradient for Background and a plain colour for Solid,
 * which Invalidate stores before Refresh applies them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The card that a dialog's content lies on.</summary>
public class DialogBackgroundView() : StyledView(StyleGroupId.DialogBackgroundView)
{
    public GradientEffect? Background { get; set; }

    public Graphic? Solid { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color SolidColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.DialogBackgroundViewBackgroundGradient);
        SolidColor = GetEnvironmentColor(EnvironmentPropertyId.DialogBackgroundViewSolidColor);
        Refresh();
    }

    /// <summary>
    /// Reads nothing from the theme, and so repaints replaced parts in the colours of the last
    /// Invalidate.
    /// </summary>
    public void Refresh()
    {
        Background.SetGradient(BackgroundGradient);
        Solid.SetColor(SolidColor);
    }
}
