/*
 * Shows a hand over a cell that takes touches and is not dead, otherwise an arrow.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class GameBoardCellView : IHoverHandler
{
    public PointerShape PointerShapeAt(Vector2 position) => _isInteractable && _state != ViewState.Dead ? PointerShape.Hand : PointerShape.Arrow;
}
