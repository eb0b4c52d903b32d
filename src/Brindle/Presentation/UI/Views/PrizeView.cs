using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A small prize in a row: its picture, and how much of it.</summary>
public sealed class PrizeView : View
{
    private const float Height = 52;

    private ImageView _icon = null!;
    private TextLabel _label = null!;

    /// <summary>As wide as its text; a row or column places it.</summary>
    public static PrizeView Build(SceneObject parent)
    {
        var item = Kit.Surface(parent, Palette.Background.Evaluate(0.5f), name: "Prize").Object;
        Kit.FitWidth(item, Height, 100, 220, 14);
        item.Get<RowLayout>()!.Spacing = 8;
        var icon = Kit.Picture(item, 38, 38);
        var label = Kit.Text(item, string.Empty, Kit.FontSize.Caption, FontFace.Bold);
        return item.Add<PrizeView>(view => (view._icon, view._label) = (icon, label));
    }

    public void SetIcon(string iconPath) => _icon.SetImage(iconPath);

    public void SetText(string text) => _label.Text = text;
}
