/*
 * Paints a card's head with a gradient behind and one colour in front, both read from the theme by
 * Invalidate and kept for Refresh.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The coloured head of a card.</summary>
public class CardHeaderView() : StyledView(StyleGroupId.CardHeaderView)
{
    public GradientEffect[]? Background { get; set; }

    public Graphic[]? Foreground { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public Color ForegroundColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.CardHeaderViewBackgroundGradient);
        ForegroundColor = GetEnvironmentColor(EnvironmentPropertyId.CardHeaderViewForegroundColor);
        Refresh();
    }

    /// <summary>
    /// Needs an earlier Invalidate: until then the gradient is null and the colour is its default.
    /// </summary>
    public void Refresh()
    {
        Background.SetGradient(BackgroundGradient);
        Foreground.SetColor(ForegroundColor);
    }
}
