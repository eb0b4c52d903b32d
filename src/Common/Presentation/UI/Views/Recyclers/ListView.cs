using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Recyclers;

/// <summary>A recycling list of equally large items along one line.</summary>
public class ListView : ScrollRecyclerView
{
    private const float SecondsPerItem = 0.04f;
    private const float ShortestScroll = 0.36f;
    private const float LongestScroll = 4;

    private ListViewParams _params = null!;
    private Vector2 _paddingStart;
    private Vector2 _paddingEnd;
    private float _positionDeltaMultiplier = 1;
    private float _normalizationDelta;

    protected override bool InvalidateSiblingIndexes => _params.UpdateSiblingIndexes;

    protected override int FirstVisibleAdapterItemIndex => FindFirstVisibleAdapterItemIndex();

    protected override int VisibleItemsCount => _params.VisibleItemsCount > 0 ? _params.VisibleItemsCount : FittingItemsCount;

    protected override Vector2 ItemSize => _params.ViewHolderSize;

    private int Axis => Horizontal ? 0 : 1;

    /// <summary>An item's average length, its share of the gaps included.</summary>
    private float Stride => ItemSize[Axis] * _positionDeltaMultiplier;

    private Vector2 ViewportSize => (Viewport ?? Transform).Size;

    /// <summary>Items in sight when one is cut off at each end, those kept before them and one ready to follow.</summary>
    private int FittingItemsCount => (int)(ViewportSize[Axis] / (ItemSize[Axis] + _params.Spacing)) + 3 + _params.RecycleOffet;

    /// <summary>Scrolls to an item, the longer the farther it is.</summary>
    public void SmoothScrollTo(int position)
    {
        var distance = Math.Abs(FindFirstVisibleAdapterItemIndex() - position);
        SmoothScrollTo(position, Math.Clamp(distance * SecondsPerItem, ShortestScroll, LongestScroll));
    }

    public bool IsItemVisible(int index) => index > FindFirstVisibleAdapterItemIndex() && index <= FindLastVisibleAdapterItemIndex();

    /// <summary>Whether nothing of the item at a position, from 0, is cut off.</summary>
    public bool IsWholeItemInSight(int position)
    {
        var start = Math.Abs(GetPositionForItem(position)[Axis]);
        return start >= ScrollOffset && start + ItemSize[Axis] <= ScrollOffset + ViewportSize[Axis];
    }

    public int FindFirstVisibleAdapterItemIndex() => Math.Max((int)(ScrollOffset / Stride) - _params.RecycleOffet, 0);

    public int FindLastVisibleAdapterItemIndex() =>
        Math.Min(FindFirstVisibleAdapterItemIndex() + (int)(ViewportSize[Axis] / Stride), ItemsCount);

    protected override void OnInitialize()
    {
        _params = Object.Get<ListViewParams>() ?? throw new ArgumentNullException(null, "ListView: ListViewParams is null!");
        var padding = _params.Padding;
        _paddingStart = new(padding.X, -padding.Y);
        _paddingEnd = new(Horizontal ? padding.Z : 0, Vertical ? padding.Z : 0);
    }

    protected override void OnRectChanged()
    {
        base.OnRectChanged();
        if (IsInitialized && CreateMissingHolders())
            Invalidate(true);
    }

    protected override void RebuildContentLayout()
    {
        var count = ItemsCount;
        var (items, gaps) = (ItemSize, Vector2.Zero);
        items[Axis] *= count;
        gaps[Axis] = (count - 1) * _params.Spacing;

        // The start padding of a column counts downward, so the end padding has to make up for it.
        var size = _paddingStart + _paddingEnd + gaps + items;
        if (_params.IsControllScrollViewSize)
            Transform.Size = Vector2.Min(Vector2.Max(size, _params.MinScrollViewSize), _params.MaxScrollViewSize);
        _positionDeltaMultiplier = count == 0 ? 1 : (_paddingStart + gaps + items)[Axis] / items[Axis];
        _normalizationDelta = size[Axis] == 0 ? 0 : _paddingEnd[Axis] / (2 * size[Axis]);
        Content.Size = size;
    }

    protected override Vector2 GetPositionForItem(int at)
    {
        var position = _paddingStart;
        position[Axis] += at * (ItemSize[Axis] + _params.Spacing) * (Horizontal ? 1 : -1);
        return position;
    }

    protected override float GetNormalizedScrollPositionForItem(int at)
    {
        var share = (float)at / Math.Max(ItemsCount - 1, 1);
        return Horizontal ? share : Math.Clamp(1 - share + _normalizationDelta, 0, 1);
    }
}
