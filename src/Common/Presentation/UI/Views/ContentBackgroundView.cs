/*
 * Paints a content area's background and outline, both gradients, from theme values that
 * Invalidate stores and Refresh applies.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The plain ground that a screen's content lies on.</summary>
public class ContentBackgroundView() : StyledView(StyleGroupId.ContentBackgroundView)
{
    public GradientEffect? Background { get; set; }

    public GradientEffect? Outline { get; set; }

    public ColorGradient? BackgroundGradient { get; private set; }

    public ColorGradient? OutlineGradient { get; private set; }

    public override void Invalidate()
    {
        BackgroundGradient = GetEnvironmentGradient(EnvironmentPropertyId.ContentBackgroundViewBackgroundGradient);
        OutlineGradient = GetEnvironmentGradient(EnvironmentPropertyId.ContentBackgroundViewOutlineGradient);
        Refresh();
    }

    /// <summary>
    /// Can be called alone when Background or Outline was replaced; it reuses the gradients of the
    /// last Invalidate, which are null before the first one.
    /// </summary>
    public void Refresh()
    {
        Background.SetGradient(BackgroundGradient);
        Outline.SetGradient(OutlineGradient);
    }
}
