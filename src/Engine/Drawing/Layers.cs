/*
 * Sorts the active scene roots, and the separate canvases that have no sorter, into one list from
 * back to front. Drawing walks that list forwards; the pointer search walks it, and the children
 * in it, backwards, so what was drawn last is hit first. Both searches must mirror the Renderer's
 * order, or a click would reach something other than what is seen. The list is shared: each
 * Collect empties and refills it, so a result holds only until the next call.
 */
using System.Numerics;

namespace Kestrova.Engine;

/// <summary>The parts of the picture in the order in which they are drawn.</summary>
internal static class Layers
{
    private static readonly List<(int Order, int Index, SceneObject Root)> s_layers = [];

    public static List<(int Order, int Index, SceneObject Root)> Collect()
    {
        s_layers.Clear();
        SceneLoader.ForEachRoot(Add);
        for (var i = 0; i < Canvas.Separate.Count; i++)
        {
            if (Canvas.Separate[i].Sorter is null)
                Add(Canvas.Separate[i].Object);
        }

        return s_layers;
    }

    /// <summary>Puts a layer behind those of a higher order; equal orders keep the order of their scenes.</summary>
    private static void Add(SceneObject root)
    {
        if (!root.IsActiveInHierarchy)
            return;
        var layer = (root.Canvas?.SortOrder ?? 0, s_layers.Count, root);
        var at = s_layers.Count;
        // Only a strictly higher order is stepped over: with 0 and 5 in the list, another 0 passes
        // the 5, stops at the first 0 and lands between them.
        while (at > 0 && s_layers[at - 1].Order > layer.Item1)
            at--;
        s_layers.Insert(at, layer);
    }

    /// <summary>What the objects above a separate canvas do to it, up to the one that sorts it.</summary>
    public static (bool Visible, float Opacity) FromAbove(SceneObject root, SceneObject? sorter = null)
    {
        var opacity = 1f;
        // The walk starts at the parent, since the object's own group and canvas are dealt with
        // when it is drawn or hit itself. Two enabled groups of 0.5 on the way give 0.25.
        for (var at = root.Parent; at != sorter && at is not null; at = at.Parent)
        {
            if (at.Canvas is { Enabled: false })
                return (false, 0);
            if (at.Group is { Enabled: true } group)
                opacity *= group.Alpha;
        }

        return (true, opacity);
    }

    /// <summary>The topmost graphic under a point that stops pointers, or none.</summary>
    public static Graphic? Hit(Vector2 point)
    {
        var layers = Collect();
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            if (FromAbove(layers[i].Root).Visible && Hit(layers[i].Root, point, isRoot: true) is { } hit)
                return hit;
        }

        return null;
    }

    private static Graphic? Hit(SceneObject item, Vector2 point, bool isRoot)
    {
        // A separate canvas met as a child is skipped, because it gets its turn as a root, from
        // the list or from its sorter.
        if (!item.IsActiveInHierarchy || item.Canvas is { Enabled: false } || !isRoot && item.Canvas is { IsSeparate: true }
            || item.Group is { Enabled: true, CatchesPointer: false })
            return null;
        if (item.Clip is { Enabled: true } && !item.Transform.Rect.Contains(item.Transform.ToLocal(point)))
            return null;
        return item.Canvas is { SortsInner: true } sorter ? HitSorted(sorter, point) : HitContent(item, point);
    }

    private static Graphic? HitContent(SceneObject item, Vector2 point)
    {
        // Children are drawn after their parent's graphic and lie over it, so they are asked
        // first.
        for (var i = item.ChildList.Count - 1; i >= 0; i--)
        {
            if (Hit(item.ChildList[i], point, isRoot: false) is { } hit)
                return hit;
        }

        return item.Graphic is { Enabled: true, CatchesPointer: true } graphic && graphic.Hits(item.Transform.ToLocal(point)) ? graphic : null;
    }

    private static Graphic? HitSorted(Canvas sorter, Vector2 point)
    {
        var isContentPast = false;
        for (var order = sorter.OrderBefore(int.MaxValue); order is not null; order = sorter.OrderBefore(order.Value))
        {
            // The sorter's own content lies between the negative orders and the rest. With orders
            // 2 and -1, the canvases of 2 are asked, then the content, then those of -1.
            if (order < 0 && !isContentPast && HitContent(sorter.Object, point) is { } content)
                return content;
            isContentPast |= order < 0;
            for (var i = Canvas.Separate.Count - 1; i >= 0; i--)
            {
                var canvas = Canvas.Separate[i];
                if (canvas.SortOrder == order && canvas.Sorter == sorter && FromAbove(canvas.Object, sorter.Object).Visible
                    && Hit(canvas.Object, point, isRoot: true) is { } hit)
                    return hit;
            }
        }

        // Without a negative order the loop never came to the content, so it is asked here.
        return isContentPast ? null : HitContent(sorter.Object, point);
    }
}
