/*
 * Lays out pages of the viewport's size in a row or column on the base class's reused holders.
 * Scrolling reaches Invalidate, where the base assigns holders before the listeners hear of the
 * active page and the offsets. Drags and the wheel end in TurnTo, which animates to a whole page.
 * Positions and indexes rest on _viewportSize, the size of the present layout, until
 * RebuildContentLayout replaces it.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>A recycling list whose items fill the viewport; a swipe turns one page.</summary>
public class AlbumView : ScrollRecyclerView
{
    private AlbumViewParams _params = null!;
    private Vector2 _viewportSize;
    private int _visibleItemsCount;
    private int _lastActivePageIndex = -1;
    private int _dragStartPage;
    private float _dragStartPosition;

    public int ActivePageIndex => _lastActivePageIndex;

    public Action<AlbumPageChangedEventArgs>? OnActivePageChangedListener { get; set; }

    public IAlbumPageTransitionListener? OnPageTransitionListener { get; set; }

    /// <summary>
    /// Starts one page early: pages of 100 and an offset of 250 give 2 - 1 = 1. The inner Max
    /// avoids dividing by zero while the viewport has no size.
    /// </summary>
    protected override int FirstVisibleAdapterItemIndex => Math.Max((int)(ScrollOffset / Math.Max(PageLength, 1)) - 1, 0);

    protected override int VisibleItemsCount => _visibleItemsCount;

    protected override Vector2 ItemSize => _viewportSize;

    private float PageLength => Horizontal ? _viewportSize.X : _viewportSize.Y;

    private Vector2 ViewportSize => (Viewport ?? Transform).Size;

    public void SmoothScrollTo(int position) => SmoothScrollTo(position, _params.SmoothScrollDuration);

    /// <summary>The page nearest to the viewport, -1 without pages.</summary>
    public int FindCurrentPageIndex() => Paging.NearestPage(ScrollOffset, PageLength, ItemsCount);

    public ViewHolder? FindActivePageViewHolder() => ViewHolders.FirstOrDefault(holder => holder.AdapterPosition == _lastActivePageIndex);

    public float GetScrollPosition() => ScrollOffset;

    public float CalculatePageTransitionOffset(int position) => Paging.TransitionOffset(ScrollOffset, _viewportSize, Horizontal, position);

    public static float NormalizePageTransitionOffset(float offset, int direction) => Paging.NormalizeTransitionOffset(offset, direction);

    public void InvalidatePageTransition(bool forceUpdate)
    {
        var (active, previous) = (FindCurrentPageIndex(), _lastActivePageIndex);
        if (active != previous || forceUpdate)
        {
            // Stored before the listener is called, so that ActivePageIndex already gives the new
            // page there.
            _lastActivePageIndex = active;
            OnActivePageChangedListener?.Invoke(new(this, active, previous));
        }

        if (OnPageTransitionListener is not { } listener)
            return;
        foreach (var holder in ViewHolders)
        {
            var offset = CalculatePageTransitionOffset(holder.AdapterPosition);
            listener.OnAlbumPageTransition(this, holder, NormalizePageTransitionOffset(offset, active.CompareTo(holder.AdapterPosition)));
        }
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        base.OnDragBegin(pointer);
        StopSmoothScroll();
        _dragStartPage = FindCurrentPageIndex();
        _dragStartPosition = Along(pointer.PressPosition);
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        var isOwnDrag = !RouteToParent;
        base.OnDragEnd(pointer);
        // A drag routed to the parent counts as no step, so the album settles on the page where it
        // began. Steps count from that page, not from the one now nearest.
        var step = isOwnDrag ? Paging.StepOfSwipe(_dragStartPosition, Along(pointer.Position), Horizontal, _params.SwipePageThreshold) : 0;
        TurnTo(_dragStartPage + step);
    }

    protected override void OnWheel(PointerEvent pointer) => TurnTo(FindCurrentPageIndex() + Paging.StepOfWheel(pointer));

    protected override void OnInitialize()
    {
        _params = Object.Get<AlbumViewParams>() ?? throw new ArgumentNullException(null, "AlbumView: AlbumViewParams is null!");
        _viewportSize = ViewportSize;
        _lastActivePageIndex = -1;
        // One offscreen page gives 4 holders. The base reads this count and the item size right
        // after OnInitialize, so both must be set here.
        _visibleItemsCount = 2 * _params.OffscreenPagesCount + 2;
        Inertia = false;
    }

    protected override void OnDequeueViewHolder(ViewHolder holder) => holder.Transform.Size = _viewportSize;

    protected override void RebuildContentLayout()
    {
        // Must come before _viewportSize changes, as the offset belongs to the old size: 1600 is
        // page 2 at a width of 800, but page 4 at 400.
        var page = Math.Max(FindCurrentPageIndex(), 0);
        _viewportSize = ViewportSize;
        var size = _viewportSize * (Horizontal ? new Vector2(ItemsCount, 1) : new Vector2(1, ItemsCount));
        if (!AreEqual(size, Content.Size))
            Content.Size = size;
        foreach (var holder in ViewHolders)
        {
            holder.Transform.Size = _viewportSize;
            holder.Transform.AnchoredPosition = GetPositionForItem(holder.AdapterPosition);
        }

        // The page in sight stays there when pages or the window change, unless it is being turned.
        if (!IsDragging && !IsScrolling)
            Content.AnchoredPosition = -GetPositionForItem(page);
    }

    protected override Vector2 GetPositionForItem(int at) => Horizontal ? new(at * _viewportSize.X, 0) : new(0, -at * _viewportSize.Y);

    protected override float GetNormalizedScrollPositionForItem(int at)
    {
        // Of 5 pages, page 1 gets 0.25 in a row and 0.75 in a column, where the first page is at
        // 1. Max keeps a single page from dividing by zero.
        var share = (float)at / Math.Max(ItemsCount - 1, 1);
        return Horizontal ? share : Math.Clamp(1 - share, 0, 1);
    }

    protected override void Invalidate(bool forceUpdate)
    {
        // The base returns early while the first item is unchanged, but page offsets move with
        // every scroll, so the transition runs regardless.
        base.Invalidate(forceUpdate);
        InvalidatePageTransition(forceUpdate);
    }

    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        // An empty album can wait, since the next data change rebuilds it with the current size.
        if (IsInitialized && ItemsCount > 0 && !AreEqual(ViewportSize, _viewportSize))
            Rebuild();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        OnActivePageChangedListener = null;
        OnPageTransitionListener = null;
    }

    private void TurnTo(int page) => SmoothScrollTo(Math.Clamp(page, 0, Math.Max(ItemsCount - 1, 0)));

    private float Along(Vector2 point) => Horizontal ? point.X : point.Y;

    private static bool AreEqual(Vector2 a, Vector2 b) => Approximately.Equal(a.X, b.X) && Approximately.Equal(a.Y, b.Y);
}
