using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>The arithmetic of things that scroll page by page.</summary>
internal static class Paging
{
    public const float SwipeThreshold = 0.15f;

    /// <summary>The page nearest to the viewport, -1 without pages.</summary>
    public static int NearestPage(float scrollOffset, float pageLength, int count) => count == 0
        ? -1
        : Math.Clamp((int)((scrollOffset + pageLength / 2) / Math.Max(pageLength, 1)), 0, count - 1);

    /// <summary>Which way a swipe turns: a page on, a page back or none, when it was shorter than that share of the screen.</summary>
    public static int StepOfSwipe(float from, float to, bool horizontal, float threshold)
    {
        // Pages move with the finger: leftward leads on in a row, upward in a column.
        var share = horizontal ? (from - to) / Screen.Size.X : (to - from) / Screen.Size.Y;
        return MathF.Abs(share) <= threshold ? 0 : Math.Sign(share);
    }

    /// <summary>Toward the player, or to the right, leads on.</summary>
    public static int StepOfWheel(PointerEvent pointer) => Math.Sign(pointer.Scroll.X - pointer.Scroll.Y);

    /// <summary>How far a page has been scrolled past, in pages; negative while it lies ahead.</summary>
    public static float TransitionOffset(float scrollOffset, System.Numerics.Vector2 pageSize, bool horizontal, int position)
    {
        if (position < 0 || pageSize.X <= 0 || pageSize.Y <= 0)
            return float.NaN;
        var length = horizontal ? pageSize.X : pageSize.Y;
        return (scrollOffset - length * position) / length;
    }

    /// <summary>0 to 1 for a page that arrives, 0 to -1 for one that leaves. The direction compares the active page with this one.</summary>
    public static float NormalizeTransitionOffset(float offset, int direction)
    {
        if (direction < 0 || direction == 0 && offset <= 0)
            return Math.Clamp(offset + 1, 0, 1);
        return offset > 1 ? -1 : Math.Min(-offset, 0);
    }
}
