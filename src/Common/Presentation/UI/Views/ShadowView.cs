using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A shadow as strong as what casts it lies high.</summary>
public class ShadowView() : StyledView(StyleGroupId.ShadowView)
{
    public Graphic? Shadow { get; set; }

    /// <summary>The shadow's strength, 0 to 1.</summary>
    public float Elevation { get; set; }

    public Color ShadowColor { get; private set; }

    public override void Invalidate()
    {
        ShadowColor = GetEnvironmentColor(EnvironmentPropertyId.ShadowViewShadowColor);
        Refresh();
    }

    public void Refresh() => Shadow.SetColor(ShadowColor.WithAlpha(Elevation));
}
