using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A patch of table in the colours of a style, which need not be the one that is on.</summary>
public sealed class ClothPreviewView() : StyledView(StyleGroupId.PositiveButton)
{
    private const float RimWidth = 10;

    private Panel _cloth = null!;

    /// <summary>Fills its parent.</summary>
    public static ClothPreviewView Build(SceneObject parent, float radius)
    {
        var rim = Kit.Surface(parent, Color.White, radius, "ClothPreview");
        rim.Gradient = EnvironmentSystem.Instance.GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        var cloth = Kit.Surface(rim.Object, Color.White, radius - RimWidth, "Cloth");
        cloth.Transform.Fill(RimWidth, RimWidth, RimWidth, RimWidth);
        return rim.Object.Add<ClothPreviewView>(view => view._cloth = cloth);
    }

    public override void Invalidate()
    {
        base.Invalidate();
        _cloth.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.PositiveButtonBackgroundGradient);
    }
}
