/*
 * Tests the board itself: dealing and clearing digits, closing rows, cell states, touch, scrolling
 * and drawing. Each test deals digits on a BoardStage, acts through the board or through simulated
 * fingers and wheel, and checks cells or pixels after a set time. The stage alone does not select
 * what is touched, so tests about selection wrap it in WithPlayer. Cell ids follow
 * BoardStage.Numbers and count from 1, which puts id n at index n - 1.
 */
using System.Numerics;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using static Kestrova.Zandle.Presentation.UI.Views.GameBoardCellView;

namespace Kestrova.Zandle.Tests.Presentation.Board;

public sealed class GameBoardTests
{
    private const string ThreeRows = "123456789 234567891 345678912";

    [Fact]
    public void A_cleared_pair_turns_faint_where_it_stands()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers(ThreeRows));
        var before = stage.Cell(3).Center;
        // The same digits with two cleared: the 3 with id 3, and the 7 that is fifth in the last
        // row, so id 18 + 5 = 23.
        var routine = stage.Start(stage.Board.SetNumbers(BoardStage.Numbers("12x3456789 234567891 3456x78912"), withAudio: true));

        // No frame has run yet, so clearing must not keep the caller waiting.
        Assert.True(routine.IsDone);
        Assert.Equal([3, 23], Enumerable.Range(1, 27).Where(id => stage.Cell(id).State == ViewState.Dead));
        Assert.Equal(before, stage.Cell(3).Center);
    }

    [Fact]
    public void New_digits_sweep_in_from_the_left_and_hold_nobody_up()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers("123456789"));
        var routine = stage.Start(stage.Board.SetNumbers(BoardStage.Numbers("123456789 1234567"), withAudio: true));

        Assert.True(routine.IsDone);
        // The seven new digits have ids 10 to 16. After 0.1 seconds the leftmost shows and the
        // last does not; by 0.4 seconds that one is there too.
        stage.Host.Run(0.1f);
        Assert.True(stage.Cell(10).Object.IsActive);
        Assert.False(stage.Cell(16).Object.IsActive);
        stage.Host.Run(0.3f);
        Assert.True(stage.Cell(16).Object.IsActive);
    }

    [Fact]
    public void Rows_close_up_once_an_emptied_row_has_faded_and_its_cells_serve_again()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers(ThreeRows));
        var cells = stage.Board.Object.GetInChildren<Zandle.Presentation.UI.Views.GameBoardCellView>().Count();
        // Places are noted beforehand, because cell 10 belongs to the row that is about to go.
        var (first, below) = (stage.Cell(10).Center, stage.Cell(19).Center);
        // Drops ids 10 to 18 and moves the last row up: Math.Min keeps row 0 and turns row 2 into
        // 1.
        var left = BoardStage.Numbers(ThreeRows).Where(static number => number.Row != 1)
            .Select(static number => new GameBoardNumberViewModel(number.Id, number.Number, false, Math.Min(number.Row, 1), number.Column)).ToList();

        var routine = stage.Start(stage.Board.SetNumbers(left, withAudio: true));
        // Unlike clearing or adding, closing a row does hold the routine. The row below must not
        // move while the emptied one fades, and afterwards cell 19 stands where cell 10 was.
        stage.Host.Run(0.3f);
        Assert.False(routine.IsDone);
        Assert.Equal(below, stage.Cell(19).Center);
        stage.Host.Until(() => routine.IsDone, 1);
        Assert.Equal(first, stage.Cell(19).Center);

        // 18 digits remain and 9 come with new ids, 27 as before. An unchanged number of cell
        // views shows that those of the removed row were used again.
        stage.Deal([.. left, .. Enumerable.Range(0, 9).Select(static i => new GameBoardNumberViewModel(100 + i, 1, false, 2, i))]);
        Assert.Equal(cells, stage.Board.Object.GetInChildren<Zandle.Presentation.UI.Views.GameBoardCellView>().Count());
    }

    [Fact]
    public void Dead_goes_before_selected_and_selected_before_hinted()
    {
        var numbers = BoardStage.Numbers("123456789");
        using var stage = new BoardStage().Deal(numbers);
        // The lists overlap on purpose: 1 is only hinted, 2 and 3 are hinted and selected, 4 is
        // neither.
        stage.Board.SetHintedNumbers([numbers[0], numbers[1], numbers[2]]);
        stage.Board.SetSelectedNumbers([numbers[1], numbers[2]]);
        Assert.Equal([ViewState.Hinted, ViewState.Selected, ViewState.Selected, ViewState.Default], Enumerable.Range(1, 4).Select(id => stage.Cell(id).State));

        stage.Play(stage.Board.SetNumbers(BoardStage.Numbers("12x3456789"), withAudio: false));
        // The list still holds the digit as it was before it was cleared.
        stage.Board.SetSelectedNumbers([]);
        // With the selection gone, 2 falls back to hinted, so a hint outlives the selection above
        // it. 3 is in the hint list as well but stays dead.
        Assert.Equal([ViewState.Hinted, ViewState.Hinted, ViewState.Dead, ViewState.Default], Enumerable.Range(1, 4).Select(id => stage.Cell(id).State));
    }

    [Fact]
    public void A_digit_answers_the_finger_in_the_same_frame()
    {
        using var stage = WithPlayer(new BoardStage().Deal(BoardStage.Numbers(ThreeRows)));
        var corner = stage.Cell(5).Transform.WorldRect;
        // Turns board units into a pixel of the 540 by 960 picture: 2 units a pixel, the origin at
        // its centre (270, 480), and y counted downwards. The point is 14 units, or 7 pixels,
        // above the cell's lower edge.
        var (x, y) = ((int)(corner.Center.X / 2 + 270), (int)(480 - (corner.YMin + 14) / 2));
        var before = stage.Host.PixelAt(x, y);

        // There is no release and no run of the host before the checks, so the tap, the state and
        // the full colour must all come with the press.
        stage.Host.Press(At(stage, 5));

        Assert.Equal([5], stage.Taps);
        Assert.Equal(ViewState.Selected, stage.Cell(5).State);
        Assert.Equal(Core.Environment.Palette.Primary.ToHex(), stage.Host.PixelAt(x, y).ToHex());
        Assert.NotEqual(before, stage.Host.PixelAt(x, y));
    }

    [Fact]
    public void A_digit_marks_the_touch_while_the_board_is_busy()
    {
        // Without WithPlayer nobody answers the tap by selecting, as when a game is busy; the
        // change in the picture is the cell's own reaction to the finger.
        using var stage = new BoardStage().Deal(BoardStage.Numbers(ThreeRows));
        var before = stage.Host.Picture();
        stage.Host.Press(At(stage, 5));
        Assert.NotEqual(before, stage.Host.Picture());
        stage.Host.Release(At(stage, 5)).Run(0.7f);
        Assert.Equal(before, stage.Host.Picture());
    }

    [Fact]
    public void Scrolling_from_a_cell_leaves_the_selection_as_it_was()
    {
        using var stage = WithPlayer(new BoardStage().Deal(BoardStage.Many(200)));
        // The press selects cell 50 at first. Once the finger turns out to be scrolling, the click
        // is taken back and the board moves up, which the check on Y confirms.
        stage.Host.Drag(At(stage, 50), At(stage, 5));
        Assert.Equal(ViewState.Default, stage.Cell(50).State);
        Assert.True(stage.Cell(50).Center.Y > 0);

        stage.Host.Run(1);
        stage.Board.SmoothScrollTo(BoardStage.Many(1)[0]);
        stage.Host.Run(1).Tap(stage.Cell(60)).Run(0.1f);
        Assert.Equal(ViewState.Selected, stage.Cell(60).State);
        // The press on 80 briefly takes the selection from 60. Taking it back must restore 60 and
        // not just clear 80.
        stage.Host.Drag(At(stage, 80), At(stage, 60));
        Assert.Equal(ViewState.Selected, stage.Cell(60).State);
        Assert.Equal(ViewState.Default, stage.Cell(80).State);
    }

    [Fact]
    public void A_touch_that_stops_a_rolling_board_picks_no_digit()
    {
        using var stage = WithPlayer(new BoardStage().Deal(BoardStage.Many(300)));
        // Four frames for 600 units make a flick, so the board is still rolling when the finger is
        // down again.
        stage.Host.Drag(new(0, -300), new(0, 300), frames: 4).Step();
        // Counted after the flick, whose own press may have been recorded as a tap; a click taken
        // back is not removed from Taps.
        var taps = stage.Taps.Count;
        stage.Host.Press(new Vector2(0, 100));
        // Read after the press, so the check shows that the board stays put from the moment of the
        // touch.
        var place = stage.Cell(100).Center;
        stage.Host.Run(0.2f);
        Assert.Equal(taps, stage.Taps.Count);
        Assert.Equal(place, stage.Cell(100).Center);
    }

    /// <summary>
    /// 20 digits make 3 rows, and 300 make 34, more than the board can show.
    /// </summary>
    [Theory]
    [InlineData(20, false, false)] // a short board stays where it is
    [InlineData(300, true, true)]
    public void The_wheel_scrolls_only_what_does_not_fit(int count, bool scrolls, bool comesBack)
    {
        using var stage = new BoardStage().Deal(BoardStage.Many(count));
        var top = stage.Cell(1).Center;
        stage.Host.Wheel(new(0, 0), -5).Run(1);
        Assert.Equal(scrolls, stage.Cell(1).Center.Y > top.Y + 100);

        // All but two rows go: the board comes back to its top.
        stage.Deal(BoardStage.Many(18));
        // The distance is checked in both cases; comesBack only picks the message for a failure.
        Assert.True(Vector3.Distance(top, stage.Cell(1).Center) < 1, comesBack ? "The board stayed scrolled." : "The board moved.");
    }

    /// <summary>
    /// 306 digits make 34 rows, so row 33 is the last. A rowsAbove of -1 gives no place to expect:
    /// the row just has to be fully in view.
    /// </summary>
    [Theory]
    [InlineData(2, 0)] // the first rows show the very top
    [InlineData(14, 2)] // others come to lie about two rows below it
    [InlineData(33, -1)] // the last one is at the bottom
    public void A_hinted_digit_is_scrolled_into_view(int row, int rowsAbove)
    {
        var numbers = BoardStage.Many(306);
        using var stage = new BoardStage().Deal(numbers);
        // Starts from the bottom, so that the rows higher up really have to be scrolled to.
        stage.Board.SmoothScrollTo(numbers[^1]);
        stage.Host.Run(0.5f);
        stage.Board.SmoothScrollTo(numbers[row * BoardStage.Columns]);
        stage.Host.Run(0.5f);

        var fromTop = stage.Board.Transform.WorldRect.YMax - stage.Cell(row * BoardStage.Columns + 1).Transform.WorldRect.YMax;
        // Distance from the board's upper edge in cell heights. Row 2 at place 2 means the board
        // is at its very top; row 14 may lie anywhere from place 1 to 3.
        var place = fromTop / stage.Board.CellSize;
        if (rowsAbove == 0)
            Assert.Equal(row, place, 0.1);
        else if (rowsAbove > 0)
            Assert.InRange(place, rowsAbove - 1, rowsAbove + 1);
        else
            Assert.InRange(fromTop, 0, stage.Board.Transform.Height - stage.Board.CellSize);
    }

    [Fact]
    public void A_shake_and_a_copy_leave_no_trace()
    {
        var numbers = BoardStage.Numbers(ThreeRows);
        using var stage = new BoardStage().Deal(numbers);
        var before = stage.Host.Picture();
        // Started, not played to its end, so that the picture can be taken in mid-shake.
        stage.Start(stage.Board.PlayNumbersObstrutionAnimation([numbers[4]]));
        stage.Host.Run(0.1f);
        Assert.NotEqual(before, stage.Host.Picture());
        stage.Host.Run(0.5f);
        Assert.Equal(before, stage.Host.Picture());
        stage.Play(stage.Board.PlayNumbersCopyAnimation());
        Assert.Equal(before, stage.Host.Picture());
    }

    [Fact]
    public void The_board_follows_its_columns_and_its_window()
    {
        using var stage = new BoardStage().Deal(BoardStage.Numbers("12345 12345 12345", 5));
        // The digits are already dealt in rows of 5 when the column count changes, so the cells on
        // the board must be resized without a new deal.
        stage.Board.SetColumnsCount(5);
        Assert.Equal(stage.Board.ViewportRect.Width / 5, stage.Cell(1).RectTransform.Width, 0.01);
        Assert.Equal(stage.Cell(1).Center.X, stage.Cell(6).Center.X, 0.01);

        // The window changes in both directions, and a tenth of a second later the cells must
        // again be a fifth of the viewport.
        stage.Host.Resize(1200, 800);
        stage.Host.Run(0.1f);
        Assert.Equal(stage.Board.ViewportRect.Width / 5, stage.Cell(1).RectTransform.Width, 0.01);
    }

    [Fact]
    public void An_idle_board_draws_nothing()
    {
        using var stage = new BoardStage().Deal(BoardStage.Many(300));
        stage.Host.Run(1);
        // Draws what is still waiting, so that anything left to draw after the next 2 seconds
        // comes from the idle board itself.
        stage.Host.Picture();
        stage.Host.Run(2);
        Assert.False(HeadlessHost.WouldDraw);
    }

    private static Vector2 At(BoardStage stage, int id) => stage.Cell(id).Transform.WorldRect.Center;

    /// <summary>Selects as the game does: a second touch lets go, another digit takes over.</summary>
    private static BoardStage WithPlayer(BoardStage stage)
    {
        List<GameBoardNumberViewModel> selected = [];
        List<GameBoardNumberViewModel> before = [];
        // The board calls this when a touch turns out to be a scroll. It goes back to the
        // selection held before that touch, so before must be set on each tap, ahead of the
        // change.
        stage.Board.OnClickTakenBackListener = () => stage.Board.SetSelectedNumbers(selected = before);
        stage.Board.OnCellClickListener = (_, cell) =>
        {
            stage.Taps.Add(cell.Id);
            before = selected;
            // The new list has at most one digit: touching the selected one empties it, and
            // touching another replaces it. Lists are replaced and not altered, so before keeps
            // its old content.
            selected = selected.Exists(number => number.Id == cell.Id) ? [] : [new(cell.Id, 1, false, cell.Row, cell.Column)];
            stage.Board.SetSelectedNumbers(selected);
        };
        return stage;
    }
}
