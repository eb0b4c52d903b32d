/*
 * Builds an area with a thread and a spider, and gives the view the ranges from which it picks
 * each drop. They are shares of the area, so they hold at any size.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class HalloweenSpiderEffectBehaviour
{
    private const float Size = 84;

    /// <summary>Fills the area in which the spider may hang.</summary>
    public static HalloweenSpiderEffectBehaviour Build(SceneObject parent)
    {
        var area = new SceneObject("Spider", parent);
        var thread = new SceneObject("Thread", area);
        // No height of its own: its length comes from the anchors, which the view moves.
        thread.Transform.SizeDelta = new(3, 0);
        thread.Add<Panel>(static panel => (panel.Color, panel.CatchesPointer) = (Palette.FaintInk, false));
        var spider = new SceneObject("Body", area);
        spider.Transform.Center(Size, Size);
        spider.Add<Image>(static image =>
            (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("HolidayEvents/Halloween/Spider"), Color.White, false));
        // The spider hangs at 5% to 30% of the width and ends at 10% to 50% of the height, counted
        // from the bottom.
        return area.Add<HalloweenSpiderEffectBehaviour>(view =>
        {
            (view._spiderWeb, view._spider, view._playOnAwake) = (thread.Transform, spider.Transform, true);
            (view._minStartPivotX, view._maxStartPivotX) = (0.05f, 0.3f);
            (view._minEndPivotY, view._maxEndPivotY) = (0.1f, 0.5f);
            view._animationCurve = Curve.Overshoot(1.6f);
        });
    }
}
