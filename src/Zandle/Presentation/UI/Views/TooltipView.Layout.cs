/*
 * Builds the tooltip's objects in code and hands the parts to the view. The outer object carries
 * the view, while its child Content holds arrow and bubble, starts hidden and is given to both
 * animations along with the outer object.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public partial class TooltipView
{
    private const float ArrowSize = 34;

    /// <summary>A dark bubble that fills its own rectangle; place that as you like. Its arrow hangs below, moved from the middle.</summary>
    public static TooltipView Build(SceneObject parent, StringId text, float arrowX = 0)
    {
        var tooltip = new SceneObject("Tooltip", parent);
        var content = new SceneObject("Content", tooltip);
        content.SetActive(false);

        var arrow = new SceneObject("Arrow", content);
        arrow.Transform.Place(new(0.5f, 0), ArrowSize, ArrowSize, arrowX);
        arrow.Transform.Pivot = new(0.5f);
        // Turned about its middle on the lower edge of Content, the square of 34 reaches down by
        // half its diagonal, 34 × 1.414 / 2, or just under 24 with its rounded corner.
        arrow.Transform.LocalEulerAngles = new(0, 0, 45);
        arrow.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Ink, 6, false));
        var bubble = new SceneObject("Bubble", content);
        bubble.Add<Panel>(static panel =>
            (panel.Color, panel.CornerRadius, panel.Shadow, panel.CatchesPointer) = (Palette.Ink, 30, new Shadow(Palette.Shadow, 12, 40), false));
        var label = new SceneObject("Text", bubble);
        label.Transform.Fill(36, 20, 36, 20);
        label.Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.MinFontSize, label.Wrap, label.Color) = (FontFace.Medium, 38, 26, true, Palette.OnColor));
        var localized = label.Add<LocalizedText>(localized => localized.Text = text);
        return tooltip.Add<TooltipView>(view =>
        {
            // SetText works through this reference and does nothing while it is null.
            view._text = localized;
            view.EnterAnimation = Motions.Enter(tooltip, content);
            view.ExitAnimation = Motions.Exit(tooltip, content);
        });
    }
}
