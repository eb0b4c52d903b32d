/*
 * Colours a card's background, outline and content from the theme, in two steps: Invalidate reads
 * the colours into the properties, and Refresh paints them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A card that offers something to do.</summary>
public class CardActionView() : StyledView(StyleGroupId.CardActionView)
{
    public Graphic? Background { get; set; }

    public Graphic? Outline { get; set; }

    public Graphic[]? Content { get; set; }

    public Color BackgroundColor { get; private set; }

    public Color OutlineColor { get; private set; }

    public Color ContentColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.CardActionViewBackgroundColor);
        OutlineColor = GetEnvironmentColor(EnvironmentPropertyId.CardActionViewOutlineColor);
        ContentColor = GetEnvironmentColor(EnvironmentPropertyId.CardActionViewContentColor);
        Refresh();
    }

    /// <summary>
    /// Paints from the stored colours without asking the theme, so it is enough after other
    /// graphics were assigned, but not after a theme change.
    /// </summary>
    public void Refresh()
    {
        Background.SetColor(BackgroundColor);
        Outline.SetColor(OutlineColor);
        Content.SetColor(ContentColor);
    }
}
