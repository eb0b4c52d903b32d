/*
 * Builds a figure over its name and later changes the figure alone. Build lays out both labels
 * under a new object, splitting the height by a share, and hands the value label to the view it
 * adds there. The figure starts empty and appears with the first SetValue, while the name is fixed
 * at building.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>One figure of the result, with its name below.</summary>
public sealed class GameResultStatsSectionView : View
{
    private TextLabel _value = null!;

    /// <summary>Fills its parent.</summary>
    /// <param name="valueShare">How much of the height the figure takes.</param>
    public static GameResultStatsSectionView Build(
        SceneObject parent, KitText title, float valueSize, float titleSize, Color valueColor, Color titleColor, float valueShare = 0.56f, string? icon = null)
    {
        var item = new SceneObject("Figure", parent);
        var row = new SceneObject("Value", item);
        // Anchors count from the foot: with a share of 0.56 the row spans 0.44 to 1, and the name
        // below ends at 0.44, so the two meet without overlap.
        row.Transform.AnchorMin = new(0, 1 - valueShare);
        row.Add<RowLayout>(static layout => (layout.Spacing, layout.Padding) = (14, new(12, 0, 12, 0)));
        if (icon is not null)
            Kit.Icon(row, icon, 40, Palette.MutedInk);
        var value = Kit.Text(row, string.Empty, valueSize, FontFace.Bold, valueColor);
        var name = Kit.Text(item, title, titleSize, color: titleColor);
        name.Transform.AnchorMax = new(1, 1 - valueShare);
        name.VerticalAlign = VerticalAlign.Top;
        name.Transform.SizeDelta = new(-16, 0);
        return item.Add<GameResultStatsSectionView>(view => view._value = value);
    }

    public void SetValue(string value) => _value.Text = value;
}
