/*
 * Builds the bars, rings and spinner that show progress. The methods create the track and fill
 * first and then add a view component that receives them, and later changes go through that view.
 * A spinner is a ring held at a fixed progress while an animation turns it. Rings take their
 * sprites from a static cache shared by the whole class, so a new ring with known proportions
 * makes no new sprite.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    /// <summary>
    /// Keyed by thickness divided by diameter, compared as exact floats: rings 90 wide with 10
    /// thickness and 180 wide with 20 share one entry. Entries are not removed, and there is no
    /// lock, so build rings on one thread.
    /// </summary>
    private static readonly Dictionary<float, Sprite> s_rings = [];

    /// <summary>The long bar of the start screen, with a light that runs over it until everything is done.</summary>
    public static HorizontalProgressBar ProgressBar(SceneObject parent, float width = 700) => ProgressBar<HorizontalProgressBar>(parent, width);

    /// <inheritdoc cref="ProgressBar(SceneObject, float)"/>
    public static T ProgressBar<T>(SceneObject parent, float width) where T : HorizontalProgressBar, new()
    {
        const float height = 36;
        const float lightWidth = 160;
        var item = Item(parent, "ProgressBar", width, height);
        var track = Surface(item, Palette.Track);
        var fill = Surface(item, Color.White, name: "Fill");
        fill.Gradient = Palette.PrimaryGradient;
        fill.Transform.Place(new(0, 0.5f), width, height);
        // The light is a child of the fill, so this clip shows it only over the filled part and
        // cuts it at the round ends, whose radius is half the height, 18.
        fill.Object.Add<Clip>(clip => clip.CornerRadius = height / 2);
        var light = Surface(fill.Object, Color.White, 0, "Light");
        // Starts one light's width left of the fill, at -160, and the tween ends at the full
        // width, 700 by default. Both places lie outside the bar, so the jump back of the loop is
        // not seen.
        light.Transform.Place(new(0, 0.5f), lightWidth, height, -lightWidth);
        var shine = item.Add<UITweenAnimation>(animation =>
        {
            (animation.Target, animation.IsLoopAnimation, animation.EndDelay) = (light.Transform, true, 0.5f);
            animation.AnimationParams = new() { OverrideStartPosition = true, StartPosition = new(-lightWidth, 0), EndPosition = new(width, 0) };
        });
        return item.Add<T>(view =>
        {
            (view.ProgressBarWidth, view.Track, view.Fill, view.Decor) = (width, track, fill.Transform, light);
            (view.DecorAnimation, view.ProgressChangeDuration) = (shine, 0.35f);
            view.SetDecorColor(Color.White.WithAlpha(0.45f));
            view.Progress = 0;
        });
    }

    /// <summary>A thin bar, in the colour of rewards unless another is given.</summary>
    public static FillBar Bar(SceneObject parent, float width = 400, ColorGradient? color = null)
    {
        var item = Item(parent, "Bar", width, 22);
        Surface(item, Palette.Track);
        var fill = Surface(item, Color.White, name: "Fill");
        fill.Gradient = color ?? Palette.RewardGradient;
        // As wide as it is high, the fill begins as a full circle, the shortest shape that keeps
        // both round ends.
        fill.Transform.Place(new(0, 0.5f), 22, 22);
        return item.Add<FillBar>(bar => (bar.Fill, bar.Value) = (fill.Transform, 0));
    }

    /// <summary>A ring that fills clockwise.</summary>
    public static CircleProgressBar Ring(SceneObject parent, float diameter, float thickness, Color? color = null)
    {
        var item = Item(parent, "Ring", diameter, diameter);
        var sprite = RingSprite(thickness / diameter);
        var background = RingImage(item, sprite, Palette.Track);
        var fill = RingImage(item, sprite, color ?? Palette.Done);
        fill.Type = ImageType.Filled;
        // Round caps as wide as the ring is thick, in the fill's own colour so that no seam shows.
        // The start cap gets a group of its own, which the view receives beside the two caps.
        var end = Cap(item, thickness, fill.Color);
        var area = Group(item, "StartArea");
        var start = Cap(area, thickness, fill.Color);
        return item.Add<CircleProgressBar>(view =>
        {
            (view.Fill, view.Background, view.HandlerStart, view.HandlerEnd, view.HandlerStartArea) = (fill, background, start, end, area.Transform);
            view.SetProgress(0);
        });
    }

    /// <summary>An arc that turns while something of unknown length goes on.</summary>
    public static IndeterminateProgressBar Spinner(SceneObject parent, float diameter = 96)
    {
        var item = Item(parent, "Spinner", diameter, diameter);
        var thickness = diameter / 9;
        var ring = Ring(item, diameter, thickness, Palette.Primary);
        // Ring leaves the progress at 0, so the arc is set here: 0.28 of 360 degrees, about 101.
        // Its length then stays the same and only the rotation moves; a turn of 360 ends where it
        // began, so the loop runs on smoothly.
        ring.SetProgress(0.28f);
        var turn = item.Add<RotationAnimation>(animation =>
        {
            (animation.Target, animation.IsLoopAnimation, animation.PlayOnAwake, animation.StopOnDisable) = (ring.Transform, true, true, true);
            animation.AnimationCurve = Curve.Linear(1);
            animation.AnimationParams = new() { OverrideStartRotation = true, EndRotation = new(0, 0, -360) };
        });
        return item.Add<IndeterminateProgressBar>(view => view.LoadingAnimation = turn);
    }

    private static Image RingImage(SceneObject parent, Sprite sprite, Color color) =>
        new SceneObject("Circle", parent).Add<Image>(image => (image.Sprite, image.Color, image.CatchesPointer) = (sprite, color, false));

    private static Panel Cap(SceneObject parent, float size, Color color)
    {
        var cap = Surface(parent, color, name: "Cap");
        cap.Transform.Place(new(0.5f, 1), size, size);
        return cap;
    }

    /// <summary>
    /// Expects the proportion, not the thickness on screen: 0.125 asks for a ring sprite of 100 and
    /// 12.5.
    /// </summary>
    private static Sprite RingSprite(float thickness)
    {
        if (s_rings.TryGetValue(thickness, out var known))
            return known;
        return s_rings[thickness] = Sprite.Ring(100, thickness * 100);
    }
}
