/*
 * Shows a tick by switching the indicator's object on or off; a tap only reaches the click
 * listener, and the tick changes when SetSelected is called.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A box that is ticked or not.</summary>
public class CheckBoxView : AbstractButton
{
    public Graphic? Background { get; set; }

    public Graphic? IndicatorSelected { get; set; }

    public bool IsSelected { get; private set; }

    /// <summary>
    /// Replaces the base method, which throws. IsSelected is kept even without an indicator.
    /// </summary>
    public override void SetSelected(bool selected)
    {
        IsSelected = selected;
        IndicatorSelected?.Object.SetActive(selected);
    }

    public void SetColor(Color color)
    {
        Background.SetColor(color);
        IndicatorSelected.SetColor(color);
    }
}
