/*
 * Takes the heading's two colours from the environment in Invalidate, keeps them in properties and
 * has Refresh paint them, while SetLabel changes the text alone.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A heading with a text of its own.</summary>
public class LabelHeaderView() : StyledView(StyleGroupId.LabelHeaderView)
{
    public TextLabel? Label { get; set; }

    public Graphic? Background { get; set; }

    public Color TextColor { get; private set; }

    public Color BackgroundColor { get; private set; }

    public void SetLabel(string label)
    {
        // Without a label the text is dropped, not kept for a label that is assigned later.
        if (Label is not null)
            Label.Text = label;
    }

    public override void Invalidate()
    {
        TextColor = GetEnvironmentColor(EnvironmentPropertyId.LabelHeaderViewTextColor);
        BackgroundColor = GetEnvironmentColor(EnvironmentPropertyId.LabelHeaderViewBackgroundColor);
        Refresh();
    }

    public void Refresh()
    {
        Label.SetColor(TextColor);
        Background.SetColor(BackgroundColor);
    }
}
