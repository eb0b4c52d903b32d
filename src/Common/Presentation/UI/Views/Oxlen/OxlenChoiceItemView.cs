/*
 * Remembers whether the row is chosen and shows its mark accordingly; a row without a mark still
 * keeps the state in IsSelected.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A row of a list from which one is chosen.</summary>
public class OxlenChoiceItemView : AbstractButton
{
    public TextLabel Text { get; set; } = null!;

    public SceneObject? IndicatorSelected { get; set; }

    public bool IsSelected { get; private set; }

    public override void SetSelected(bool selected)
    {
        IsSelected = selected;
        IndicatorSelected?.SetActive(selected);
    }

    public override void SetText(string text) => Text.Text = text;
}
