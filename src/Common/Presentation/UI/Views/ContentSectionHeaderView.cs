/*
 * Colours a section heading's ground, outline, text, icon and decoration. Invalidate reads four
 * theme colours and stores them, then Refresh spreads them over the five parts.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The heading of a section in a list.</summary>
public class ContentSectionHeaderView() : StyledView(StyleGroupId.ContentSectionHeaderView)
{
    public Graphic? Background { get; set; }

    public Graphic? Outline { get; set; }

    public Graphic? TextView { get; set; }

    public Graphic? Icon { get; set; }

    public Graphic[]? Decor { get; set; }

    public Color BackgroundColor { get; private set; }

    public Color OutlineColor { get; private set; }

    public Color TextColor { get; private set; }

    public Color DecorColor { get; private set; }

    public override void Invalidate()
    {
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.ContentSectionHeaderBackgroundColor);
        OutlineColor = GetEnvironmentColor(EnvironmentPropertyId.ContentSectionHeaderOutlineColor);
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.ContentSectionHeaderTextColor);
        DecorColor = GetEnvironmentColor(EnvironmentPropertyId.ContentSectionHeaderDecorColor);
        Refresh();
    }

    /// <summary>
    /// Works from the stored colours alone, so a changed theme shows only after Invalidate.
    /// </summary>
    public void Refresh()
    {
        Background.SetColor(BackgroundColor);
        Outline.SetColor(OutlineColor);
        TextView.SetColor(TextColor);
        // The icon has no colour of its own: it follows the text, and changing the text colour
        // changes both.
        Icon.SetColor(TextColor);
        Decor.SetColor(DecorColor);
    }
}
