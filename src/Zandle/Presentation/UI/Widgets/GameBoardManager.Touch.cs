using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>
/// Tells a tap from a scroll. Cells answer at once when they are touched; where the touch then turns out to begin a scroll,
/// the selection that it made is taken back.
/// </summary>
public sealed partial class GameBoardManager
{
    /// <summary>While the board rolls faster than this, a touch only stops it.</summary>
    private const float RollSpeed = 900;

    private CanvasGroup _cellsGroup = null!;
    private GameBoardCellView? _touchedCell;
    private List<GameBoardNumberViewModel> _selectedBeforeTouch = [];

    private void OnCellClick(GameBoardCellView cell)
    {
        (_touchedCell, _selectedBeforeTouch) = (cell, [.. _selectedNumbers]);
        OnCellClickListener?.Invoke(this, cell);
    }

    private void InvalidateScrolling()
    {
        // A board that has become short still has to come back to its top.
        _cellsHandler.Vertical = Content.Height > ViewportRect.Height || Math.Abs(Content.AnchoredPosition.Y) > 0.5f;
        _cellsGroup.CatchesPointer = Math.Abs(_cellsHandler.Velocity.Y) < RollSpeed || _cellsHandler.IsDragging;
    }

    /// <summary>Runs each frame, since the selection may arrive only after earlier moves have been shown.</summary>
    private void TakeBackTouchOfScroll()
    {
        if (_touchedCell is null)
            return;
        if (!_cellsHandler.IsDragging)
        {
            if (!Input.IsPointerDown)
                _touchedCell = null;
            return;
        }

        // Only a touch that did no more than pick this digit, or let go of it, can be undone by another one.
        var touched = _touchedCell;
        var (picked, wasPicked) = (Holds(_selectedNumbers, touched), Holds(_selectedBeforeTouch, touched));
        if (picked == wasPicked || _selectedNumbers.Count > 1 || _selectedBeforeTouch.Count > 1 || touched.State == GameBoardCellView.ViewState.Dead)
            return;
        _touchedCell = null;
        OnCellClickListener?.Invoke(this, touched);
        if (picked && _selectedBeforeTouch is [var earlier] && GetCellView(earlier) is { } lost)
            OnCellClickListener?.Invoke(this, lost);
    }

    private static bool Holds(List<GameBoardNumberViewModel> numbers, GameBoardCellView cell) => numbers.Exists(number => number.Id == cell.Id);
}
