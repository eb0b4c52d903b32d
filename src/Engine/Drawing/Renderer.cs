/*
 * Walks the object trees from back to front and has each visible graphic paint itself under a
 * matrix made for it. Either public Draw first sets the canvas, scale, origin and visible area in
 * static fields that all later steps read, so two drawings must not overlap. For each object, Draw
 * settles visibility and opacity, DrawClipped narrows the area, DrawContent puts sorted inner
 * canvases around the object, and DrawPlain paints its graphic and goes on to the children. Each
 * step that saves the canvas or narrows the area must undo it before it returns.
 */
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>Draws everything that is visible onto a Skia canvas.</summary>
internal static class Renderer
{
    private static readonly SKPaint s_layerPaint = new();
    private static SKCanvas s_canvas = null!;
    /// <summary>
    /// How many saves are open around the current graphic; it must go up and down with every save
    /// here, as Paint returns to it after a failure.
    /// </summary>
    private static int s_saves;
    /// <summary>
    /// Canvas pixels per world unit, the same for both axes.
    /// </summary>
    private static float s_scale;
    /// <summary>
    /// The pixel on which the world's origin falls, here and in the field below.
    /// </summary>
    private static float s_centerX;
    private static float s_centerY;

    /// <summary>What may be seen, in the world; graphics outside are skipped.</summary>
    private static Rect s_visible;

    /// <summary>The colour behind everything.</summary>
    private static readonly Color s_background = Color.Hex("#F4F6FD");
    public static void Draw(SKCanvas canvas, int width, int height)
    {
        (s_canvas, s_saves, s_scale) = (canvas, canvas.SaveCount, width / Screen.Size.X);
        (s_centerX, s_centerY) = (width / 2f, height / 2f);
        s_visible = new(-Screen.Size.X / 2, -Screen.Size.Y / 2, Screen.Size.X, Screen.Size.Y);
        canvas.ResetMatrix();
        canvas.Clear(s_background.ToArgb());
        var layers = Layers.Collect();
        for (var i = 0; i < layers.Count; i++)
        {
            var (visible, opacity) = Layers.FromAbove(layers[i].Root);
            if (visible)
                Draw(layers[i].Root, opacity, isRoot: true);
        }

        canvas.ResetMatrix();
    }

    /// <summary>Draws one object's tree alone, with its rectangle filling the canvas.</summary>
    public static void Draw(SKCanvas canvas, SceneObject root, int width, int height)
    {
        // The rectangle's upper left corner goes to pixel (0, 0): with XMin 10, a width of 200 and
        // a canvas 400 wide, the scale is 2 and the origin lies at -20, so x = 10 lands on 0. The
        // least width of 1 avoids a division by zero.
        var bounds = root.Transform.WorldRect;
        (s_canvas, s_saves, s_scale) = (canvas, canvas.SaveCount, width / Math.Max(bounds.Width, 1));
        (s_centerX, s_centerY) = (-bounds.XMin * s_scale, bounds.YMax * s_scale);
        s_visible = bounds;
        canvas.Clear(SKColors.Transparent);
        Draw(root, 1, isRoot: true);
        canvas.ResetMatrix();
    }

    private static void Draw(SceneObject item, float opacity, bool isRoot)
    {
        if (!item.IsActiveInHierarchy || item.Canvas is { Enabled: false } || !isRoot && item.Canvas is { IsSeparate: true })
            return;
        if (item.Group is { Enabled: true } group)
        {
            // Faded one by one, two overlapping graphics at 0.5 would cover 0.75 where they meet;
            // as one layer they stay at 0.5. At full alpha the layer would change nothing, so its
            // cost is saved.
            if (group is { FadesAsOne: true, Alpha: < 1 and > 0.002f })
            {
                DrawAsOne(item, opacity * group.Alpha);
                return;
            }

            opacity *= group.Alpha;
        }

        if (opacity <= 0.002f)
            return;
        DrawClipped(item, opacity);
    }

    /// <summary>Draws the object's tree opaque onto a layer, and the layer with the opacity.</summary>
    private static void DrawAsOne(SceneObject item, float opacity)
    {
        const float roomForShadows = 80;
        // The layer's bounds are in the object's space, so the matrix has to be set before them.
        SetMatrix(item.Transform);
        s_layerPaint.Color = Color.White.ToArgb(opacity);
        s_canvas.SaveLayer(SKRect.Inflate(Bounds(item.Transform), roomForShadows, roomForShadows), s_layerPaint);
        s_saves++;
        DrawClipped(item, 1);
        s_canvas.Restore();
        s_saves--;
    }

    private static void DrawClipped(SceneObject item, float opacity)
    {
        if (item.Clip is not { Enabled: true } clip)
        {
            DrawContent(item, opacity);
            return;
        }

        var visible = s_visible;
        // Only for skipping graphics early; the canvas clip below does the cutting. An empty rest
        // skips the whole tree.
        s_visible = s_visible.Intersect(item.Transform.WorldRect);
        if (s_visible is { Width: > 0, Height: > 0 })
        {
            s_canvas.Save();
            s_saves++;
            SetMatrix(item.Transform);
            var bounds = Bounds(item.Transform);
            if (clip.CornerRadius > 0)
            {
                using var round = new SKRoundRect(bounds, clip.CornerRadius);
                s_canvas.ClipRoundRect(round, antialias: true);
            }
            else
            {
                s_canvas.ClipRect(bounds);
            }

            DrawContent(item, opacity);
            s_canvas.Restore();
            s_saves--;
        }

        // Siblings drawn next are not under this clip and need the wider area back.
        s_visible = visible;
    }

    private static void DrawContent(SceneObject item, float opacity)
    {
        if (item.Canvas is not { SortsInner: true } sorter)
        {
            DrawPlain(item, opacity);
            return;
        }

        // Both loops share one variable. With orders -1 and 3, the first draws -1 and stops at 3,
        // the object follows, and the second draws 3 over it. A null order fails the comparison
        // with 0 and ends the first loop too.
        var order = sorter.OrderAfter(int.MinValue);
        for (; order < 0; order = sorter.OrderAfter(order.Value))
            DrawInner(sorter, order.Value, opacity);
        DrawPlain(item, opacity);
        for (; order is not null; order = sorter.OrderAfter(order.Value))
            DrawInner(sorter, order.Value, opacity);
    }

    private static void DrawInner(Canvas sorter, int order, float opacity)
    {
        for (var i = 0; i < Canvas.Separate.Count; i++)
        {
            var canvas = Canvas.Separate[i];
            if (canvas.SortOrder != order || canvas.Sorter != sorter)
                continue;
            var (visible, fromAbove) = Layers.FromAbove(canvas.Object, sorter.Object);
            // The opacity already holds the sorter's group; FromAbove adds the groups between the
            // sorter and this canvas, and Draw the canvas's own.
            if (visible)
                Draw(canvas.Object, opacity * fromAbove, isRoot: true);
        }
    }

    private static void DrawPlain(SceneObject item, float opacity)
    {
        // A transparent graphic is skipped alone; its children do not inherit the alpha of its
        // colour and are still drawn.
        if (item.Graphic is { Enabled: true } graphic && graphic.Color.A * opacity > 0.002f)
            Paint(graphic, item.Transform, opacity);
        var children = item.ChildList;
        for (var i = 0; i < children.Count; i++)
            Draw(children[i], opacity, isRoot: false);
    }

    private static void Paint(Graphic graphic, Transform transform, float opacity)
    {
        var rect = transform.Rect;
        var overhang = graphic.Overhang;
        // Shadows and the like reach beyond the rectangle: one of 100 by 50 with an overhang of 10
        // is tested as 120 by 70.
        var reach = new Rect(rect.X - overhang, rect.Y - overhang, rect.Width + 2 * overhang, rect.Height + 2 * overhang);
        if (!transform.Bounds(reach).Overlaps(s_visible))
            return;
        SetMatrix(transform);
        try
        {
            graphic.Paint(s_canvas, Bounds(transform), opacity, s_scale);
        }
        catch (Exception exception)
        {
            // It would fail at every frame from now on.
            EngineLog.Error(exception);
            graphic.Enabled = false;
            // Closes whatever saves the failed graphic left open, so that the Restore calls of the
            // enclosing steps still meet their own.
            s_canvas.RestoreToCount(s_saves);
        }
    }

    private static SKRect Bounds(Transform transform)
    {
        var rect = transform.Rect;
        // Skia's y runs downward, so a rectangle from y = 10 to 30 gets its top at -30 and its
        // bottom at -10.
        return new(rect.XMin, -rect.YMax, rect.XMax, -rect.YMin);
    }

    private static void SetMatrix(Transform transform)
    {
        var world = transform.WorldMatrix;
        // Replaces the matrix rather than adding to it, as the world matrix already includes the
        // parents. Local y arrives negated from Bounds and the canvas's y is reversed as well: M22
        // is flipped twice and keeps its sign, while M12 and M21 are flipped once. With a scale of
        // 2 and the origin at pixel 500, a world height of 100 lands on 300.
        s_canvas.SetMatrix(new SKMatrix(
            world.M11 * s_scale, -world.M21 * s_scale, world.M31 * s_scale + s_centerX,
            -world.M12 * s_scale, world.M22 * s_scale, s_centerY - world.M32 * s_scale,
            0, 0, 1));
    }
}
