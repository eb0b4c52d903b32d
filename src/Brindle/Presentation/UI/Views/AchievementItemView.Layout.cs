/*
 * Builds the square tile of an achievement with its picture and a counter on the corner.
 * CreateTemplate keeps the size and passes it to Build for each tile, and Build hands the finished
 * parts to the view's fields.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class AchievementItemView
{
    private const float CounterSize = 64;

    /// <summary>Makes square tiles of this size.</summary>
    public static Template<AchievementItemView> CreateTemplate(float size) => new(parent => Build(parent, size));

    private static AchievementItemView Build(SceneObject parent, float size)
    {
        var item = new SceneObject("Achievement", parent);
        item.Transform.Center(size, size);
        item.Add<LayoutElement>(element => element.PreferredSize = new(size, size));
        var tile = Kit.Surface(item, Palette.Card, Kit.CardRadius, "Tile");
        (tile.Shadow, tile.CatchesPointer) = (new(Palette.Shadow, 6, 20), true);
        // Four fifths of the tile, so 160 for a tile of 200. The picture lets the pointer through
        // to the tile beneath it.
        var icon = Kit.Picture(item, size * 0.8f, size * 0.8f);
        icon.Image.CatchesPointer = false;

        var counter = Kit.Surface(item, Palette.Primary, name: "Counter");
        (counter.BorderWidth, counter.BorderColor) = (5, Palette.Card);
        var amount = Kit.Text(counter.Object, string.Empty, Kit.FontSize.Caption, FontFace.Bold, Palette.OnColor);
        // The counter starts as a circle of 64 and widens with its text up to 140.
        Kit.FitWidth(counter.Object, CounterSize, CounterSize, 140, 18);
        // Anchored to the upper right corner and pushed 10 beyond it both ways.
        counter.Transform.Place(Vector2.One, CounterSize, CounterSize, 10, 10);
        return Kit.Tappable<AchievementItemView>(item, item, view =>
            (view._achievementIcon, view._amountText, view._amountPlaceholder) = (icon, amount, counter.Object));
    }
}
