/*
 * Extends the positive button with secondary and tertiary content, a footer, an accent and a
 * light. Invalidate lets the base class read and paint its share, then reads the card's own values
 * and has Refresh paint them. A change in the card's style group runs the whole chain again.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A large card that can be tapped, with a positive button's colours in its middle.</summary>
public class ContentCardView : AbstractPositiveButton
{
    public Graphic[]? SecondaryContent { get; set; }

    public Graphic[]? TertiaryContent { get; set; }

    public Graphic? Footer { get; set; }

    public GradientEffect? Accent { get; set; }

    public GradientEffect? Light { get; set; }

    public ColorGradient? AccentGradient { get; private set; }

    public ColorGradient? LightGradient { get; private set; }

    public Color SecondaryContentColor { get; private set; }

    public Color TertiaryContentColor { get; private set; }

    public Color FooterColor { get; private set; }

    /// <summary>
    /// Switches the light's object on or off and leaves its gradient alone; without a light nothing
    /// happens.
    /// </summary>
    public void SetLightEnabled(bool lightEnabled) => Light?.Object.SetActive(lightEnabled);

    public override void Invalidate()
    {
        base.Invalidate();
        AccentGradient = GetEnvironmentGradient(EnvironmentPropertyId.ContentCardViewAccentGradient);
        LightGradient = GetEnvironmentGradient(EnvironmentPropertyId.ContentCardViewLightGradient);
        SecondaryContentColor = GetEnvironmentColor(EnvironmentPropertyId.ContentCardViewSecondaryContentColor);
        TertiaryContentColor = GetEnvironmentColor(EnvironmentPropertyId.ContentCardViewTertiaryContentColor);
        FooterColor = GetEnvironmentColor(EnvironmentPropertyId.ContentCardViewFooterColor);
        Refresh();
    }

    /// <summary>
    /// Covers the card's own parts only. The button parts inherited from the base class are
    /// repainted by Invalidate, not here.
    /// </summary>
    public void Refresh()
    {
        SecondaryContent.SetColor(SecondaryContentColor);
        TertiaryContent.SetColor(TertiaryContentColor);
        Footer.SetColor(FooterColor);
        Accent.SetGradient(AccentGradient);
        Light.SetGradient(LightGradient);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        // Changes that do not concern this style group are ignored here.
        if (eventArgs.Concerns(StyleGroupId.ContentCardView))
            Invalidate();
    }
}
