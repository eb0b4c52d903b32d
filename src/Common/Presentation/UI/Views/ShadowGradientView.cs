using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A shadow that fades downward, as below a header.</summary>
public class ShadowGradientView() : StyledView(StyleGroupId.ShadowView)
{
    public GradientEffect? Shadow { get; set; }

    /// <summary>The strength at the upper edge, 0 to 1.</summary>
    public float Elevation { get; set; }

    public Color ShadowColor { get; private set; }

    public override void Invalidate()
    {
        ShadowColor = GetEnvironmentColor(EnvironmentPropertyId.ShadowViewShadowColor);
        Refresh();
    }

    public void Refresh() => Shadow.SetGradient(new(ShadowColor.WithAlpha(Elevation), ShadowColor.WithAlpha(0)));
}
