/*
 * Keeps one view for each played tile, lays them out and scales them as a whole to fit the free
 * part of the cloth. SetBoardDices brings the views in line with the models, and a change leads
 * through Rebuild, which places the tiles, to FitBoardToViewport, which moves and scales their
 * common parent. A change of the cloth's size or of CoveredHeight needs just that last step. While
 * a tile is dragged, SetCursorPosition looks among the connectable tiles for the one it would join
 * and tells the listener when the answer changes.
 */
using System.Numerics;
using Kestrova.Common.Presentation.Models.Game;
using Kestrova.Common.Presentation.UI.Widgets.Adapters;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>The cloth with the tiles that were played. They move together as their lines grow, so that all are always in sight.</summary>
public sealed partial class BoardView : View
{
    private const float ResizeSeconds = 0.33f;

    /// <summary>How near a held tile must come to one of several ends, in units of the camera.</summary>
    private const float ConnectionReach = 5;

    private readonly List<BoardDiceViewModel> _connectableDices = [];
    private readonly ViewModelViewDictionary<BoardDiceViewModel, BoardDiceView> _boardDices;
    /// <summary>
    /// The tile last reported to the listener, or null; SetCursorPosition compares with it to stay
    /// quiet while nothing changes.
    /// </summary>
    private BoardDiceViewModel? _connectionDice;
    /// <summary>
    /// In the content's own units, before scaling, so the board can be fitted again without a new
    /// layout.
    /// </summary>
    private BoardRect _boardRect;
    private Routine? _resize;

    public BoardView() => _boardDices = new(CreateBoardDiceView, static (dice, view) => view.SetBoardDice(dice), OnRemoveBoardDice);

    public interface IViewListener
    {
        /// <param name="boardDice">The tile that the held one would join, if any.</param>
        void OnBoardConnectionDiceChanged(BoardView boardView, BoardDiceView? boardDice);

        /// <summary>The tile or its pin was tapped.</summary>
        void OnBoardDiceClickListener(BoardView boardView, BoardDiceView boardDice);
    }

    public IViewListener? Listener { get; set; }

    /// <summary>Whether the tiles are to be seen; the cloth always is.</summary>
    public bool IsVisible { get; private set; } = true;

    /// <summary>How much of the cloth's lower part something else covers; the tiles keep out of it. At first the hand's row.</summary>
    public float CoveredHeight
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            FitBoardToViewport(ResizeSeconds);
        }
    } = HandHeight;

    public void SetBoardVisible(bool visible)
    {
        if (visible == IsVisible)
            return;
        IsVisible = visible;
        AnimationsUtils.CreateTransition(_fadeInAnimation, _fadeOutAnimation, visible).Run();
    }

    /// <param name="boardDices">In the order in which they were played.</param>
    public void SetBoardDices(List<BoardDiceViewModel> boardDices)
    {
        // The views come first, because a connectable tile is later looked up among them. The list
        // of connectable tiles is renewed even if nothing has to be laid out anew.
        var hasChanged = _boardDices.Invalidate(boardDices);
        _connectableDices.Clear();
        _connectableDices.AddRange(boardDices.Where(static dice => dice.IsConnectable));
        // Dropped without telling the listener. The next cursor position that finds an end
        // therefore reports it, even if it is the same tile as before.
        _connectionDice = null;
        if (hasChanged)
            Rebuild();
    }

    /// <summary>Finds the end that the held tile would join.</summary>
    /// <param name="thresholdPassed">False while the tile would fall back into the hand.</param>
    public void SetCursorPosition(Vector3 position, bool thresholdPassed)
    {
        if (_connectableDices.Count == 0)
            return;
        // Below the threshold the result is null, which takes back a connection reported earlier.
        var nearest = thresholdPassed ? FindConnectionDice(new(position.X, position.Y)) : null;
        if (!Equals(nearest, _connectionDice))
            ConfirmConnectionDice(nearest);
    }

    /// <summary>
    /// Tells the listener without comparing, so a repeated call with the same tile is reported
    /// again. The tile has to be on the board, as its view is looked up here.
    /// </summary>
    public void ConfirmConnectionDice(BoardDiceViewModel? boardDice)
    {
        _connectionDice = boardDice;
        Listener?.OnBoardConnectionDiceChanged(this, boardDice is null ? null : _boardDices[boardDice]);
    }

    public void Clear()
    {
        _boardDices.Clear();
        _connectableDices.Clear();
        _connectionDice = null;
        // With no tiles the layout's rectangle is empty, and the content goes back to its largest
        // scale at once.
        Rebuild();
    }

    public void PlayScoreAnimation()
    {
        foreach (var (dice, view) in _boardDices.Entries)
        {
            if (dice.HasEmptySlot)
                view.PlayOnScoreAnimation();
        }
    }

    public override void Invalidate()
    {
        _background.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewBackgroundGradient);
        _outline.Gradient = GetEnvironmentGradient(EnvironmentPropertyId.BoardViewOutlineGradient);
        // Taken from the rim's gradient, so the rim has to be painted first.
        _lip.Color = Color.Lerp(_outline.Gradient.Evaluate(1), Color.Black, 0.2f);
        _lip.Shadow = new(GetEnvironmentColor(EnvironmentPropertyId.BoardViewShadowColor), 10, 36);
    }

    protected override void OnEnvironmentChanged(EnvironmentChangedEventArgs eventArgs)
    {
        if (eventArgs.Concerns(StyleGroupId.BoardView))
            Invalidate();
    }

    /// <summary>
    /// Zero seconds: the tiles follow a resized cloth without gliding after it.
    /// </summary>
    protected override void OnRectChanged() => FitBoardToViewport(0);

    private BoardDiceView CreateBoardDiceView(BoardDiceViewModel dice)
    {
        var view = BoardDiceView.Build(_content);
        // The tile view must be held before SetBoardDice, which skips the face when there is no
        // content.
        view.Hold(_diceViewPoolManager.TakeDiceView(dice.Dice.SideA, dice.Dice.SideB, _content.Transform));
        view.SetBoardDice(dice);
        view.OnClickListener = clicked => Listener?.OnBoardDiceClickListener(this, clicked);
        return view;
    }

    private void OnRemoveBoardDice(BoardDiceViewModel dice, BoardDiceView view)
    {
        // The pool takes back what the view holds before the object is destroyed; the other way
        // round, it would be given a destroyed one.
        _diceViewPoolManager.KeepDiceView(view);
        view.Object.Destroy();
    }

    private void Rebuild()
    {
        // Placements come back in the order of the tiles passed in, so the same index finds the
        // view and its place.
        var layout = new BoardLayout(_boardDices.Keys.ConvertAll(static dice => dice.Dice));
        _boardRect = layout.GetRect(DiceView.CellSize);
        for (var i = 0; i < _boardDices.Count; i++)
        {
            var (view, placement) = (_boardDices[i]!, layout.Placements[i]);
            var (x, y) = placement.CellPosition;
            // Cells become units here: two lying tiles in a row have their middles 4 cells apart,
            // hence 4 times CellSize.
            view.EditTransform(place => place.AnchoredPosition = new Vector2(x, y) * DiceView.CellSize);
            view.SetOrientation(placement.Orientation);
            view.ResetContent();
        }

        FitBoardToViewport(_boardRect.IsEmpty ? 0 : ResizeSeconds);
    }

    private void FitBoardToViewport(float seconds)
    {
        var viewport = Viewport;
        var size = _boardRect.Size;
        // The tighter side decides, and tiles never grow beyond MaxScale. A board of 2000 x 1200
        // in a viewport of 928 x 739 gives 0.464 and 0.616, so 0.464 is used. An empty board has
        // no size to divide by.
        var scale = _boardRect.IsEmpty ? MaxScale : Math.Min(MaxScale, Math.Min(viewport.Width / size.X, viewport.Height / size.Y));
        // The first tile is the origin, not the middle of the board, so the scaled middle is
        // subtracted to bring the whole board to the viewport's centre.
        var position = viewport.Center - scale * _boardRect.Center;
        // Stopped before the current values are read: the new movement starts where the old one
        // had got to, and the two don't write to the same transform.
        StopContinuesAction(_resize);
        var (fromScale, fromPosition) = (_content.Transform.LocalScale.X, _content.Transform.AnchoredPosition);
        if (fromScale != scale || fromPosition != position)
        {
            _resize = StartContinuesAction(seconds, 0, progress =>
            {
                var eased = Curve.EaseInOut.Evaluate(progress);
                var now = fromScale + (scale - fromScale) * eased;
                _content.Transform.LocalScale = new(now, now, 1);
                _content.Transform.AnchoredPosition = Vector2.Lerp(fromPosition, position, eased);
            });
        }

        // Pins get the final scale and position at once, not those of the movement that may still
        // run.
        foreach (var view in _boardDices.Entries.Values)
        {
            var x = position.X + view.Transform.AnchoredPosition.X * scale;
            // On a cloth 1024 wide this is 496. A tile 100 to the right of the middle then has 596
            // to its left and 396 to its right.
            var reach = Transform.Width / 2 - RimWidth;
            view.OnInvalidateScale(scale, reach + x, reach - x);
        }
    }

    /// <summary>The only end is meant from anywhere, one of several only from nearby.</summary>
    private BoardDiceViewModel? FindConnectionDice(Vector2 position)
    {
        var reach = _connectableDices.Count > 1 ? ConnectionReach * DraggableView.Camera.UnitLength : float.MaxValue;
        BoardDiceViewModel? nearest = null;
        foreach (var dice in _connectableDices)
        {
            var place = _boardDices[dice]!.Transform.WorldPosition;
            var distance = Vector2.Distance(position, new(place.X, place.Y));
            // The reach shrinks to the best distance so far, so the loop ends with the nearest
            // tile. Of two equally near, the earlier one stays.
            if (distance < reach)
                (nearest, reach) = (dice, distance);
        }

        return nearest;
    }
}
