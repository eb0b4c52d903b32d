using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

/// <summary>
/// Tells a tap from a scroll. Digits are picked at once when they are touched, and let go of where the touch then turns out
/// to begin a scroll; what cannot be taken back waits until the finger is lifted.
/// </summary>
public sealed partial class GameBoardManager
{
    /// <summary>While the board rolls faster than this, a touch only stops it.</summary>
    private const float RollSpeed = 900;

    private CanvasGroup _cellsGroup = null!;

    /// <summary>The digit whose tap counts when the finger is lifted.</summary>
    private int? _heldNumber;
    private bool _canTakeBack;

    private void OnCellTouch(GameBoardCellView cell)
    {
        _canTakeBack = CanTakeBackClick?.Invoke(cell) ?? true;
        _heldNumber = _canTakeBack ? null : cell.Id;
        if (_canTakeBack)
            OnCellClickListener?.Invoke(this, cell);
    }

    private void OnCellRelease(GameBoardCellView cell, bool isOver)
    {
        // Its cell may have been given to another digit meanwhile.
        var counts = isOver && _heldNumber == cell.Id;
        (_heldNumber, _canTakeBack) = (null, false);
        if (counts)
            OnCellClickListener?.Invoke(this, cell);
    }

    private void OnBeginScroll()
    {
        StopSmoothScroll();
        if (!_cellsHandler.Vertical)
            return; // a finger that slides on a short board still taps

        _heldNumber = null;
        if (_canTakeBack)
            OnClickTakenBackListener?.Invoke();
        _canTakeBack = false;
    }

    private void InvalidateScrolling()
    {
        // A board that has become short still has to come back to its top.
        _cellsHandler.Vertical = Content.Height > ViewportRect.Height || Math.Abs(Content.AnchoredPosition.Y) > 0.5f;
        _cellsGroup.CatchesPointer = Math.Abs(_cellsHandler.Velocity.Y) < RollSpeed || _cellsHandler.IsDragging;
    }
}
