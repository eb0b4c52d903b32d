using Kestrova.Core.Environment;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Widgets;

public sealed partial class GameBoardManager
{
    private const int DefaultColumns = 9;
    private const float CardRounding = 34;

    /// <summary>A last row of which less than this can be seen is left out.</summary>
    private const float LeastVisibleRow = 0.4f;

    /// <summary>A third of a cell: the hand of a fast player moves while it taps.</summary>
    private const float TapSlack = 36;

    /// <summary>A white card that fills its parent, with the cells behind its round corners.</summary>
    public static GameBoardManager Build(SceneObject parent)
    {
        var board = new SceneObject("Board", parent);
        board.Add<Panel>(static card =>
            (card.Color, card.CornerRadius, card.Shadow) = (Palette.Card, CardRounding, new Shadow(Palette.Shadow, 12, 44)));

        var viewport = new SceneObject("Viewport", board);
        viewport.Add<Clip>(static clip => clip.CornerRadius = CardRounding);
        var content = new SceneObject("Content", viewport);
        content.Transform.Top(0);
        var group = content.Add<CanvasGroup>();
        var grid = GridBackgroundView.Build(content);
        grid.Transform.Top(0);
        grid.SetLength(DefaultColumns);
        var (top, bottom) = (BuildShade(viewport, isTop: true), BuildShade(viewport, isTop: false));

        var scroll = board.Add<ScrollRectWithEvents>(area => (area.Viewport, area.Content, area.Slack) = (viewport.Transform, content.Transform, TapSlack));
        return board.Add<GameBoardManager>(view =>
        {
            (view._cellsHandler, view._background, view._cellsGroup) = (scroll, grid, group);
            (view._topShade, view._bottomShade) = (top, bottom);
            (view._columnsCount, view._minRowsCount, view._scrollDuration) = (DefaultColumns, 1, 0.35f);
            scroll.OnBeginDragListener = _ => view.OnBeginScroll();
        });
    }

    /// <summary>Ends the card with a row where only a sliver of the next one would show.</summary>
    private void TrimToRows()
    {
        if (Transform.Parent is not { } place || CellSize <= 0)
            return;
        var spare = place.Height % CellSize;
        Transform.Fill(bottom: spare < CellSize * LeastVisibleRow && place.Height > CellSize ? spare : 0);
    }
}
