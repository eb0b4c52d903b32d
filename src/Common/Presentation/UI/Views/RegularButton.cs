/*
 * Paints a button with the colours held in ButtonColors. Setting those colours repaints nothing,
 * so whoever changes them must call Refresh afterwards. Both SetText methods pass their text on to
 * LocalizedText and do nothing while there is none.
 */
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A button with a text and perhaps an icon, in colours of its own.</summary>
public class RegularButton : AbstractButton
{
    public GradientEffect? Background { get; set; }

    public LocalizedText? LocalizedText { get; set; }

    public Graphic[]? ContentGraphics { get; set; }

    public Graphic? IconImage { get; set; }

    public Graphic? IconUnderlayImage { get; set; }

    public RegularButtonColors ButtonColors { get; } = new();

    public void SetText(StringId stringId) => LocalizedText?.SetLocalizedText(stringId);

    public override void SetText(string text) => LocalizedText?.SetLocalizedText(text);

    public void Refresh()
    {
        ContentGraphics.SetColor(ButtonColors.ContentColor);
        IconImage.SetColor(ButtonColors.IconColor);
        IconUnderlayImage.SetColor(ButtonColors.IconUnderlayColor);
        // Without a gradient the background keeps what it was last painted with.
        if (ButtonColors.BackgroundGradient is { } gradient)
            Background.SetGradient(gradient);
    }
}
