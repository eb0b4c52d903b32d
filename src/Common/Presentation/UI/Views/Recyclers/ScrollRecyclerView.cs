using System.Collections;
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>
/// A list of any length on a small, fixed number of views: those that scroll out of sight are filled anew and put where the next items appear.
/// </summary>
public abstract class ScrollRecyclerView : ScrollRectEx, IRecyclerView
{
    private const int NeverVisible = int.MinValue;

    private static readonly Vector2 s_defaultAnchorVertical = new(0.5f, 1);
    private static readonly Vector2 s_defaultAnchorHorizontal = new(0, 0.5f);

    private readonly List<ViewHolder> _viewHolders = [];
    private readonly Queue<ViewHolder> _viewHoldersPool = new();
    private IDisposable? _adapterSubscription;
    private int _lastVisibleAdapterItemIndex = -1;
    private AnimationsHandler? _coroutineHandler;
    private Routine? _scrollCoroutine;
    private (int Position, float Duration)? _scrollAim;
    private int? _requestedPosition;

    public bool IsInitialized { get; private set; }

    public IRecyclerViewAdapter? Adapter { get; private set; }

    public AnimationsHandler CoroutineHandler => _coroutineHandler ??= AnimationsHandler.Instance;

    /// <summary>The holders in use, in no particular order.</summary>
    public IReadOnlyList<ViewHolder> ViewHolders => _viewHolders;

    public int ViewHoldersCount => _viewHolders.Count;

    /// <summary>Whether the player has scrolled by himself. Then nothing should carry him away from what he looks at.</summary>
    public bool WasScrolledByPlayer { get; private set; }

    /// <summary>Told after every scrolling.</summary>
    public Action<ScrollRecyclerView>? OnScrollListener { get; set; }

    /// <summary>Whether views are drawn in the order of their items.</summary>
    protected virtual bool InvalidateSiblingIndexes => false;

    protected abstract int FirstVisibleAdapterItemIndex { get; }

    /// <summary>How many holders there are; read when the list is set up.</summary>
    protected abstract int VisibleItemsCount { get; }

    protected abstract Vector2 ItemSize { get; }

    /// <summary>Whether it is on its way to an item.</summary>
    protected bool IsScrolling => _scrollAim is not null;

    private Vector2 Anchor => Horizontal ? s_defaultAnchorHorizontal : s_defaultAnchorVertical;

    protected int ItemsCount => Adapter?.GetItemsCount() ?? 0;

    /// <summary>How far the content has moved on from its start.</summary>
    protected float ScrollOffset => Horizontal ? -Content.AnchoredPosition.X : Content.AnchoredPosition.Y;

    public ViewHolder GetViewHolder(int at) => _viewHolders[at];

    public virtual void SetAdapter(IRecyclerViewAdapter adapter)
    {
        _adapterSubscription?.Dispose();
        Adapter = adapter;
        _adapterSubscription = adapter.Subscribe(HandleDataChanges);
        if (!IsInitialized)
            Initialize();
    }

    /// <summary>Jumps to an item once the present frame is over, or once the list is on the screen.</summary>
    public void ScrollTo(int position)
    {
        if (!CanScrollTo(position, nameof(ScrollTo)))
            return;
        _requestedPosition = position;
        StartRoutine(ExecuteSafeAction(JumpToRequested));
    }

    public void SmoothScrollTo(int position, float duration)
    {
        if (!CanScrollTo(position, nameof(SmoothScrollTo)))
            return;
        StopSmoothScroll();
        _scrollAim = (position, duration);
        _scrollCoroutine = CoroutineHandler.StartAnimationCoroutine(this, ScrollIEnumerator(position, duration));
    }

    /// <summary>To be told before so many items are put in front of those known: what is in sight, or on its way there, stays the same.</summary>
    public void ExpectItemsInFront(int count)
    {
        Content.AnchoredPosition -= GetPositionForItem(count);
        _requestedPosition += count;
        if (_scrollAim is { } aim)
            _scrollAim = aim with { Position = aim.Position + count };
    }

    public void StopSmoothScroll()
    {
        _scrollAim = null;
        if (_scrollCoroutine is null)
            return;
        CoroutineHandler.StopAnimationCoroutine(_scrollCoroutine);
        _scrollCoroutine = null;
    }

    public void ForceInvalidate() => Invalidate(true);

    public override void OnDragBegin(PointerEvent pointer)
    {
        base.OnDragBegin(pointer);
        StopSmoothScroll();
        WasScrolledByPlayer = true;
    }

    public override void OnDrag(PointerEvent pointer)
    {
        base.OnDrag(pointer);
        StopSmoothScroll();
    }

    protected override void OnWheel(PointerEvent pointer)
    {
        base.OnWheel(pointer);
        WasScrolledByPlayer = true;
    }

    protected abstract void OnInitialize();

    protected abstract void RebuildContentLayout();

    protected abstract float GetNormalizedScrollPositionForItem(int at);

    protected abstract Vector2 GetPositionForItem(int at);

    protected virtual void OnScroll(Vector2 position)
    {
        if (!IsInitialized || ItemsCount == 0)
            return;
        Invalidate(false);
        OnScrollListener?.Invoke(this);
    }

    protected virtual void OnDequeueViewHolder(ViewHolder holder)
    {
    }

    /// <summary>Brings the number of holders up to <see cref="VisibleItemsCount"/>; tells whether any was missing.</summary>
    protected bool CreateMissingHolders()
    {
        var missing = VisibleItemsCount - _viewHolders.Count - _viewHoldersPool.Count;
        for (var i = 0; i < missing; i++)
        {
            var holder = Adapter!.CreateViewHolder(Content);
            SetActiveViewHolder(holder, false);
            holder.AdapterPosition = ViewHolder.Unbound;
            holder.Transform.Place(Anchor, ItemSize.X, ItemSize.Y);
            _viewHoldersPool.Enqueue(holder);
        }

        return missing > 0;
    }

    /// <summary>Runs the action in the next frame, when the layout of this one is done.</summary>
    protected virtual IEnumerator ExecuteSafeAction(Action? action)
    {
        yield return WaitEndOfFrame.Instance;
        yield return null;
        action?.Invoke();
    }

    /// <summary>Gives every item in sight a holder. Without force, nothing happens while the first item is the same as before.</summary>
    protected virtual void Invalidate(bool forceUpdate)
    {
        var count = ItemsCount;
        var first = FirstVisibleAdapterItemIndex;
        if (!forceUpdate && first == _lastVisibleAdapterItemIndex)
            return;
        _lastVisibleAdapterItemIndex = first;

        var visible = _viewHolders.Count + _viewHoldersPool.Count;
        var last = Math.Min(first + visible - 1, count - 1);
        for (int i = 0, k = 0; i < visible; i++, k++)
        {
            var holder = k < _viewHolders.Count ? _viewHolders[k] : Dequeue();
            if (!forceUpdate && holder.AdapterPosition != ViewHolder.Unbound)
            {
                Follow(holder, first, last);
            }
            else if (TargetOf(holder, first, last) is var target and not ViewHolder.Unbound)
            {
                InvalidateItem(holder, target, k, forceUpdate);
            }
            else
            {
                EnqueueViewHolder(holder);
                k--;
                continue;
            }

            if (!holder.IsActive)
                SetActiveViewHolder(holder, true);
        }
    }

    protected virtual void SetActiveViewHolder(ViewHolder holder, bool active) => holder.SetActive(active);

    protected override void OnStarted()
    {
        base.OnStarted();
        Scrolled += OnScroll;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (_requestedPosition is not null)
            StartRoutine(ExecuteSafeAction(JumpToRequested));
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Scrolled -= OnScroll;
        _adapterSubscription?.Dispose();
    }

    private void HandleDataChanges()
    {
        if (!IsInitialized)
            Initialize();
        Rebuild();
    }

    /// <summary>Lays the items out anew, and goes on with the way to the one that was asked for.</summary>
    protected void Rebuild()
    {
        RebuildContentLayout();

        // Fewer items than before may all lie before the place that was in sight.
        MoveIntoView();
        Invalidate(true);
        if (_scrollAim is { } aim && ItemsCount > 0)
            SmoothScrollTo(Math.Min(aim.Position, ItemsCount - 1), aim.Duration);
    }

    private void JumpToRequested()
    {
        if (_requestedPosition is not { } position || ItemsCount == 0)
            return;
        _requestedPosition = null;
        StopSmoothScroll();
        SmoothScroll.SetPosition(this, GetNormalizedScrollPositionForItem(Math.Min(position, ItemsCount - 1)));
        _lastVisibleAdapterItemIndex = NeverVisible;
        Invalidate(true);
    }

    private void Initialize()
    {
        if (IsInitialized)
        {
            Log.Warning("RecyclerView: already initialized!");
            return;
        }

        OnInitialize();
        if (Horizontal && Vertical)
            throw new ArgumentException("ScrollRecyclerView: invalid scroll direction - vertical & horizontal! Pick one of them to solve the issue.");
        Content.Place(Anchor, 0, 0);
        CreateMissingHolders();
        IsInitialized = true;
    }

    private ViewHolder Dequeue()
    {
        var holder = _viewHoldersPool.Dequeue();
        _viewHolders.Add(holder);
        OnDequeueViewHolder(holder);
        return holder;
    }

    private void EnqueueViewHolder(ViewHolder holder)
    {
        holder.AdapterPosition = ViewHolder.Unbound;
        SetActiveViewHolder(holder, false);
        _viewHolders.Remove(holder);
        _viewHoldersPool.Enqueue(holder);
    }

    /// <summary>Moves a holder that was left behind to where the next items appear, however far the list has jumped.</summary>
    private void Follow(ViewHolder holder, int first, int last)
    {
        if (holder.AdapterPosition < first)
        {
            for (var position = first; position <= last; position++)
            {
                if (IsShown(position))
                    continue;
                InvalidateItem(holder, position, _viewHolders.Count - 1, false);
                return;
            }
        }
        else if (holder.AdapterPosition > last)
        {
            for (var position = last; position >= first; position--)
            {
                if (IsShown(position))
                    continue;
                InvalidateItem(holder, position, 0, false);
                return;
            }
        }
    }

    /// <summary>The item that a holder keeps when it is in sight, else the first one in sight that nobody shows.</summary>
    private int TargetOf(ViewHolder holder, int first, int last)
    {
        if (holder.AdapterPosition >= first && holder.AdapterPosition <= last)
            return holder.AdapterPosition;
        for (var position = first; position <= last; position++)
        {
            if (!IsShown(position))
                return position;
        }

        return ViewHolder.Unbound;
    }

    private bool IsShown(int position)
    {
        foreach (var holder in _viewHolders)
        {
            if (holder.AdapterPosition == position)
                return true;
        }

        return false;
    }

    private void InvalidateItem(ViewHolder holder, int position, int siblingIndex, bool forceUpdate)
    {
        var mustBind = forceUpdate || holder.AdapterPosition != position;
        holder.AdapterPosition = position;
        holder.Transform.AnchoredPosition = GetPositionForItem(position);
        if (mustBind)
            Adapter!.BindViewHolder(holder, position);
        if (InvalidateSiblingIndexes)
            holder.Transform.Object.SetSiblingIndex(siblingIndex);
    }

    private bool CanScrollTo(int position, string operation)
    {
        var count = ItemsCount;
        if (count == 0)
        {
            Log.Message($"ScrollRecyclerView.{operation}: ignore call - adapter is null or empty");
            return false;
        }

        if (position < 0 || position >= count)
            throw new ArgumentException($"ScrollRecyclerView.{operation}: position must be in range [0,{count - 1}]; position was {position}");
        return true;
    }

    private IEnumerator ScrollIEnumerator(int position, float duration)
    {
        if (SmoothScroll.IsZero(duration))
            Log.Warning("ScrollRecyclerView.ScrollIEnumerator: duration is 0!");
        yield return SmoothScroll.Run(this, GetNormalizedScrollPositionForItem(position), duration, () => Invalidate(false));
        _scrollAim = null;
        yield return ExecuteSafeAction(() =>
        {
            _lastVisibleAdapterItemIndex = NeverVisible;
            Invalidate(false);
        });
    }
}
