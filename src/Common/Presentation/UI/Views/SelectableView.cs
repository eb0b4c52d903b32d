/*
 * Keeps the chosen state and the theme's colours of something that can be selected. SetSelected
 * stores the state and switches the mark, but repaints nothing. The colours come another way: a
 * change to the SelectableView style group calls Invalidate, which reads them and lets Refresh
 * paint them.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Something that can be chosen and then carries a mark.</summary>
public class SelectableView : AbstractButton
{
    /// <summary>The mark of the chosen one.</summary>
    public Component? Indicator { get; set; }

    public GradientEffect[]? Background { get; set; }

    public Graphic[]? Forground { get; set; }

    public ColorGradient? BackroundGradient { get; private set; }

    public Color ForegroundColor { get; private set; }

    public bool IsSelected { get; private set; }

    public override void SetSelected(bool selected)
    {
        IsSelected = selected;
        // The state above is kept even when there is no mark to show it.
        Indicator?.Object.SetActive(selected);
    }

    public override void Invalidate()
    {
        BackroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.SelectableViewBackgroundGradient);
        ForegroundColor = GetEnvironmentColor(EnvironmentPropertyId.SelectableViewForegroundColor);
        Refresh();
    }

    public void Refresh()
    {
        // Until Invalidate has fetched a gradient there is none to paint, and the backgrounds keep
        // the look they have.
        if (BackroundGradient is not null)
            Background.SetGradient(BackroundGradient);
        Forground.SetColor(ForegroundColor);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.SelectableView))
            Invalidate();
    }
}
