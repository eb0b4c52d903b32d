/*
 * Holds colours that its owner assigns and paints them onto the button's parts. Assigning a colour
 * changes nothing on screen until Refresh or Invalidate is called.
 */
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A button with nothing but a text, in the colours that it is given.</summary>
public class RegularButton : AbstractButton
{
    public TextLabel? Text { get; set; }

    public GradientEffect? Background { get; set; }

    public Graphic? Shadow { get; set; }

    public Graphic? Border { get; set; }

    public Color TextColor { get; set; }

    public ColorGradient? BackgroundColor { get; set; }

    public Color ShadowColor { get; set; }

    public Color BorderColor { get; set; }

    /// <summary>
    /// Only repaints the assigned colours; unlike views that read the environment here, it fetches
    /// no new ones.
    /// </summary>
    public override void Invalidate() => Refresh();

    public void Refresh()
    {
        Text.SetColor(TextColor);
        Background.SetGradient(BackgroundColor);
        Shadow.SetColor(ShadowColor);
        Border.SetColor(BorderColor);
    }

    public override void SetText(string text) => Text?.Text = text;
}
