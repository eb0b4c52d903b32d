using System.Collections;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views.Recyclers;
using Kestrova.Core.Environment;
using Kestrova.Core.Extentions;
using Kestrova.Core.Logs;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A list of players that can carry one row from its old place to its new one, while the rows in between make room.</summary>
public sealed class TournamentLeaderboardListView : ListView
{
    private const float LiftedScale = 1.03f;

    private readonly List<SceneObject> _freePlaces = [];
    private bool _invalidateActive = true;
    private int _startPosition;
    private int _targetPosition;

    /// <summary>The copy of the row that travels above the others.</summary>
    private ViewHolder? _movableViewHolder;
    private Routine? _moveItemAnimation;
    private Action? _onMoved;

    public bool IsMoveItemAnimationActive { get; private set; }

    /// <summary>How many of the first places are shown while no player has them.</summary>
    public int PlacesToFill { get; set; }

    /// <summary>Builds what stands for a place, from 1, that nobody has.</summary>
    public Func<SceneObject, int, SceneObject>? BuildFreePlace { get; set; }

    /// <summary>Shows how a row came to where the data have it now. Without rows nothing happens, and nobody is called back.</summary>
    /// <param name="fromPosition">The old place, from 1.</param>
    /// <param name="toPosition">The present place, from 1.</param>
    /// <param name="callback">Called once the row is in its place, be it because something else cut the way short.</param>
    public void PlayMoveItemAnimation(int fromPosition, int toPosition, Action? callback)
    {
        if (ItemsCount == 0)
        {
            Log.Message("TournamentLeaderboardListView.PlayMoveItemAnimation: ignore call - adapter is null or empty");
            return;
        }

        StopSmoothScroll();
        StopMoveItemAnimation();

        // The old place may lie beyond the end of a list that has become shorter.
        _startPosition = Math.Clamp(fromPosition - 1, 0, ItemsCount - 1);
        _targetPosition = Math.Clamp(toPosition - 1, 0, ItemsCount - 1);
        (_onMoved, IsMoveItemAnimationActive) = (callback, true);
        _moveItemAnimation = CoroutineHandler.StartAnimationCoroutine(this, MoveItem());
    }

    /// <summary>Puts every row where it belongs, at once.</summary>
    public void StopMoveItemAnimation()
    {
        if (!IsMoveItemAnimationActive)
            return;

        CoroutineHandler.StopAnimationCoroutine(_moveItemAnimation);
        _movableViewHolder?.View.Object.Destroy();
        (_moveItemAnimation, _movableViewHolder) = (null, null);
        (IsMoveItemAnimationActive, _invalidateActive) = (false, true);
        Invalidate(true);
        var onMoved = _onMoved;
        _onMoved = null;
        onMoved?.Invoke();
    }

    public override void OnDragBegin(PointerEvent pointer)
    {
        StopMoveItemAnimation();
        base.OnDragBegin(pointer);
    }

    protected override void OnWheel(PointerEvent pointer)
    {
        StopSmoothScroll();
        StopMoveItemAnimation();
        base.OnWheel(pointer);
    }

    /// <summary>Other rows have other places.</summary>
    protected override void RebuildContentLayout()
    {
        base.RebuildContentLayout();
        ShowFreePlaces();
        StopMoveItemAnimation();
    }

    protected override void Invalidate(bool forceUpdate)
    {
        if (!_invalidateActive)
            return;

        base.Invalidate(forceUpdate);
        if (!IsMoveItemAnimationActive)
            return;

        foreach (var holder in ViewHolders)
        {
            if (holder.AdapterPosition == _targetPosition && holder.IsActive)
                SetActiveViewHolder(holder, false);
        }
    }

    /// <summary>They are built when the first of them is free, which is rare.</summary>
    private void ShowFreePlaces()
    {
        if (_freePlaces.Count == 0 && ItemsCount < PlacesToFill && BuildFreePlace is not null)
            _freePlaces.AddRange(Enumerable.Range(1, PlacesToFill).Select(place => BuildFreePlace(Content.Object, place)));
        for (var i = 0; i < _freePlaces.Count; i++)
            _freePlaces[i].SetActive(i >= ItemsCount);
    }

    private static float Ease(float seconds, float duration) =>
        Math.Clamp(Math.Clamp(seconds / duration, 0, 1).InterpolateAccelerateDeccelerate(), 0, 1);

    private static IEnumerator Step(float duration, Action<float> show)
    {
        for (var seconds = 0f; ; seconds += Clock.DeltaTime)
        {
            show(seconds);
            if (seconds >= duration)
                yield break;
            yield return null;
        }
    }

    private IEnumerator MoveItem()
    {
        SmoothScrollTo(_startPosition, 0.1f);
        while (IsScrolling)
            yield return null;

        Invalidate(true);
        _invalidateActive = false;
        var row = _movableViewHolder = CreateMovableViewHolder();
        var rowsBetween = PutRowsBetweenBack();
        yield return new WaitSeconds(0.4f);

        yield return Step(0.4f, seconds =>
        {
            Scale(row, 1 + (LiftedScale - 1) * Ease(seconds, 0.4f));
            foreach (var (holder, from, to) in rowsBetween)
                holder.Transform.AnchoredPosition = Vector2.Lerp(from, to, Ease(seconds - 0.1f, 0.3f));
        });

        _invalidateActive = true;
        SmoothScrollTo(_targetPosition, 0.8f);
        var (start, target) = (GetPositionForItem(_startPosition), GetPositionForItem(_targetPosition));
        yield return Step(0.8f, seconds => row.Transform.AnchoredPosition = Vector2.Lerp(start, target, Ease(seconds, 0.8f)));
        yield return Step(0.4f, seconds => Scale(row, LiftedScale + (1 - LiftedScale) * Ease(seconds, 0.4f)));

        _moveItemAnimation = null;
        StopMoveItemAnimation();
    }

    private static void Scale(ViewHolder row, float scale) => row.Transform.LocalScale = new(scale, scale, 1);

    private ViewHolder CreateMovableViewHolder()
    {
        var row = Adapter!.CreateViewHolder(Content);
        var position = GetPositionForItem(_startPosition);
        row.Transform.Place(new(0.5f, 1), ItemSize.X, ItemSize.Y, position.X, position.Y);
        Adapter.BindViewHolder(row, _targetPosition);
        row.View.Object.Find("Background")?.Get<Panel>()?.Shadow = new(Palette.Shadow, 10, 28);
        return row;
    }

    /// <summary>Every row that was passed, or has passed, stands one place nearer to where the moving row is now.</summary>
    private List<(ViewHolder Holder, Vector2 From, Vector2 To)> PutRowsBetweenBack()
    {
        List<(ViewHolder, Vector2, Vector2)> rows = [];
        foreach (var holder in ViewHolders)
        {
            var position = holder.AdapterPosition;
            if (position == _targetPosition || position < Math.Min(_startPosition, _targetPosition) || position > Math.Max(_startPosition, _targetPosition))
                continue;

            var from = GetPositionForItem(position + Math.Sign(_targetPosition - _startPosition));
            holder.Transform.AnchoredPosition = from;
            rows.Add((holder, from, GetPositionForItem(position)));
        }

        return rows;
    }
}
