/*
 * Colours a label's ground, text and outline, each from its own theme value, which Invalidate
 * stores and Refresh applies.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A small label on a card.</summary>
public class CardLabelView() : StyledView(StyleGroupId.CardLabelView)
{
    public Graphic? Background { get; set; }

    public Graphic? Text { get; set; }

    public Graphic? Outline { get; set; }

    public Color BackgroundColor { get; private set; }

    public Color TextColor { get; private set; }

    public Color OutlineColor { get; private set; }

    /// <summary>
    /// All three colours are read before anything is painted, so Refresh never mixes values of an
    /// old theme with those of a new one.
    /// </summary>
    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.CardLabelViewBackgroundColor);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.CardLabelViewTextColor);
        OutlineColor = GetEnvironmentColor(EnvironmentPropertyId.CardLabelViewOutlineColor);
        Refresh();
    }

    public void Refresh()
    {
        Background.SetColor(BackgroundColor);
        Text.SetColor(TextColor);
        Outline.SetColor(OutlineColor);
    }
}
