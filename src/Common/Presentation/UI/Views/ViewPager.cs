using System.Collections;
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A strip of pages, each as large as the viewport; a swipe turns one page.</summary>
public class ViewPager : ScrollRectEx
{
    public const float SwipePageThreshold = Paging.SwipeThreshold;
    public const float SmoothScrollDuration = 0.33f;

    private static readonly Vector2 s_defaultAnchorVertical = new(0.5f, 1);
    private static readonly Vector2 s_defaultAnchorHorizontal = new(0, 0.5f);

    private readonly List<Transform> _pages = [];
    private int _lastActivePageIndex = -1;
    private Vector2 _viewportSize;
    private int _dragStartPage;
    private float _dragStartPosition;
    private AnimationsHandler? _couroutineHandler;
    private Routine? _scrollCoroutine;
    private int _requestedPageBeforeInitialization;
    private bool _initialized;

    /// <summary>Shapes the pages while they move.</summary>
    public interface IPageTransitionListener
    {
        /// <summary>The offset runs from 0 to 1 for a page that arrives and from 0 to -1 for one that leaves.</summary>
        void OnPageTransition(ViewPager pager, Transform page, int pageIndex, float offset);
    }

    public int PagesCount => _pages.Count;

    public int ActivePageIndex => _lastActivePageIndex;

    public Action<PageChangedEventArgs>? OnActivePageChangedListener { get; set; }

    public IPageTransitionListener? OnPageTransitionListener { get; set; }

    private Vector2 Anchor => Horizontal ? s_defaultAnchorHorizontal : s_defaultAnchorVertical;

    private float PageLength => Horizontal ? _viewportSize.X : _viewportSize.Y;

    private float ScrollOffset => Horizontal ? -Content.AnchoredPosition.X : Content.AnchoredPosition.Y;

    private Vector2 ViewportSize => (Viewport ?? Transform).Size;

    /// <summary>Appends a page; the pager must have started.</summary>
    public void AddPage(Transform page) => AddPage(page, rebuildLayout: true);

    /// <summary>Shows a page at once, or as soon as the pager has started.</summary>
    public void ScrollTo(int position)
    {
        if (!_initialized)
        {
            _requestedPageBeforeInitialization = position;
            return;
        }

        if (_pages.Count == 0)
            return;
        StopSmoothScroll();
        SmoothScroll.SetPosition(this, NormalizedPositionOf(position));
        InvalidatePageTransition();
    }

    public void SmoothScrollTo(int position) => SmoothScrollTo(position, SmoothScrollDuration);

    public void SmoothScrollTo(int position, float duration)
    {
        if (_pages.Count == 0)
            return;
        StopSmoothScroll();
        _couroutineHandler ??= AnimationsHandler.Instance;
        _scrollCoroutine = _couroutineHandler.StartAnimationCoroutine(this, ScrollIEnumerator(position, duration));
    }

    public void StopSmoothScroll()
    {
        if (_scrollCoroutine is null)
            return;
        _couroutineHandler?.StopAnimationCoroutine(_scrollCoroutine);
        _scrollCoroutine = null;
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        base.OnDragBegin(pointer);
        _dragStartPage = FindCurrentPageIndex();
        _dragStartPosition = Along(pointer.PressPosition);
        StopSmoothScroll();
    }

    public override void OnDragEnd(PointerEvent pointer)
    {
        var isOwnDrag = !RouteToParent;
        base.OnDragEnd(pointer);
        if (_dragStartPage == -1)
            return;
        var step = isOwnDrag ? Paging.StepOfSwipe(_dragStartPosition, Along(pointer.Position), Horizontal, SwipePageThreshold) : 0;
        SmoothScrollTo(ClampPage(_dragStartPage + step));
    }

    protected override void OnWheel(PointerEvent pointer) => SmoothScrollTo(ClampPage(FindCurrentPageIndex() + Paging.StepOfWheel(pointer)));

    protected virtual void OnInitialized()
    {
        if (_requestedPageBeforeInitialization <= 0)
            return;
        ScrollTo(_requestedPageBeforeInitialization);
        _requestedPageBeforeInitialization = 0;
    }

    protected virtual void OnScroll(Vector2 position) => InvalidatePageTransition();

    protected override void OnStarted()
    {
        base.OnStarted();
        _viewportSize = ViewportSize;
        Content.Place(Anchor, 0, 0);
        Inertia = false;
        foreach (var child in Content.Object.Children.ToArray())
        {
            if (child.Get<LayoutElement>() is not { Ignore: true })
                AddPage(child.Transform, rebuildLayout: false);
        }

        RebuildContentLayout();
        Scrolled += OnScroll;
        InvalidatePageTransition();
        _initialized = true;
        OnInitialized();
    }

    /// <summary>Keeps the page in sight when the window changes its shape.</summary>
    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        var size = ViewportSize;
        if (_pages.Count == 0 || Approximately.Equal(size.X, _viewportSize.X) && Approximately.Equal(size.Y, _viewportSize.Y))
            return;
        _viewportSize = size;
        RebuildContentLayout();
        var page = ClampPage(_lastActivePageIndex);
        Content.AnchoredPosition = -PositionOf(page);
        SmoothScrollTo(page);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Scrolled -= OnScroll;
        OnActivePageChangedListener = null;
        OnPageTransitionListener = null;
    }

    private void AddPage(Transform page, bool rebuildLayout)
    {
        if (page.Parent != Content)
        {
            page.Object.SetParent(Content.Object);
            page.LocalScale = Vector3.One;
        }

        _pages.Add(page);
        Place(_pages.Count - 1);
        if (rebuildLayout)
            RebuildContentLayout();
    }

    private void RebuildContentLayout()
    {
        Content.Size = _viewportSize * (Horizontal ? new Vector2(_pages.Count, 1) : new Vector2(1, _pages.Count));
        for (var i = 0; i < _pages.Count; i++)
            Place(i);
    }

    private void Place(int index)
    {
        var position = PositionOf(index);
        _pages[index].Place(Anchor, _viewportSize.X, _viewportSize.Y, position.X, position.Y);
    }

    private Vector2 PositionOf(int index) => Horizontal ? new(_viewportSize.X * index, 0) : new(0, -_viewportSize.Y * index);

    private int FindCurrentPageIndex() => Paging.NearestPage(ScrollOffset, PageLength, _pages.Count);

    private void InvalidatePageTransition()
    {
        var (active, previous) = (FindCurrentPageIndex(), _lastActivePageIndex);
        if (active != previous)
        {
            _lastActivePageIndex = active;
            OnActivePageChangedListener?.Invoke(new(this, active, previous));
        }

        if (OnPageTransitionListener is not { } listener)
            return;
        for (var i = 0; i < _pages.Count; i++)
        {
            var offset = Paging.TransitionOffset(ScrollOffset, _viewportSize, Horizontal, i);
            listener.OnPageTransition(this, _pages[i], i, Paging.NormalizeTransitionOffset(offset, active.CompareTo(i)));
        }
    }

    private IEnumerator ScrollIEnumerator(int position, float duration)
    {
        yield return SmoothScroll.Run(this, NormalizedPositionOf(position), duration, InvalidatePageTransition);
        InvalidatePageTransition();
    }

    private float NormalizedPositionOf(int position)
    {
        var share = (float)position / Math.Max(_pages.Count - 1, 1);
        return Horizontal ? share : Math.Clamp(1 - share, 0, 1);
    }

    private int ClampPage(int page) => Math.Clamp(page, 0, Math.Max(_pages.Count - 1, 0));

    private float Along(Vector2 point) => Horizontal ? point.X : point.Y;

    /// <summary>A pager shows another page; the previous one is -1 at first.</summary>
    public class PageChangedEventArgs(ViewPager instigator, int activePageIndex, int prevPageIndex) : EventArgs
    {
        public ViewPager Instigator { get; } = instigator;

        public int ActivePageIndex { get; } = activePageIndex;

        public int PrevPageIndex { get; } = prevPageIndex;
    }
}
