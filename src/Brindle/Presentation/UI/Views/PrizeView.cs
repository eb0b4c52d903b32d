using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a place in a ranking wins: a small picture and an amount.</summary>
public sealed class PrizeView : View
{
    public const float Width = 152;

    private const float Height = 56;
    private const float IconSize = 40;

    private ImageView _icon = null!;
    private TextLabel _label = null!;

    public static PrizeView Build(SceneObject parent)
    {
        var capsule = Kit.Surface(parent, Palette.RewardSoft, name: "Prize").Object;
        capsule.Transform.Center(Width, Height);
        capsule.Add<RowLayout>(static row => (row.Spacing, row.Padding, row.StretchAcross) = (8, new(12, 0, 14, 0), false));
        var icon = Kit.Picture(capsule, IconSize, IconSize);
        icon.Object.Get<CanvasGroup>()!.CatchesPointer = false;
        var label = Kit.Text(capsule, string.Empty, Kit.FontSize.Caption, FontFace.Bold, Palette.RewardInk);
        return capsule.Add<PrizeView>(view => (view._icon, view._label) = (icon, label));
    }

    public void SetIcon(string iconPath) => _icon.SetImage(iconPath);

    public void SetText(string text) => _label.Text = text;
}
