using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The small amber disc with how many are left.</summary>
public static class Badge
{
    private const float Size = 50;

    /// <summary>At the upper right corner of the parent, moved outward by the offsets. It holds up to four characters.</summary>
    public static TextLabel Build(SceneObject parent, float x = 0, float y = 0)
    {
        var badge = new SceneObject("Badge", parent);
        badge.Transform.Place(Vector2.One, Size, Size, x, y);
        badge.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Reward, Size / 2, false));
        var label = new SceneObject("Count", badge);
        label.Transform.Fill(6, 0, 6, 0);
        return label.Add<TextLabel>(static label =>
            (label.Text, label.Face, label.FontSize, label.MinFontSize, label.Color) = ("0", FontFace.Bold, 30, 16, Palette.OnColor));
    }
}
