using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>How the <see cref="AlbumView"/> beside it turns its pages.</summary>
public class AlbumViewParams : Component
{
    /// <summary>Pages kept ready on each side of the one in sight.</summary>
    public int OffscreenPagesCount { get; set; } = 1;

    /// <summary>The share of the screen that a swipe must cross to turn a page.</summary>
    public float SwipePageThreshold { get; set; } = Paging.SwipeThreshold;

    public float SmoothScrollDuration { get; set; } = 0.33f;
}
