/*
 * Pins down the board's pair search, its growth, the removal of rows and who owns the cells. The
 * two searches run on random boards and must agree with PlainScanBoard, with AssertSame comparing
 * the results. Drawn boards then cover single rules; a dot in a drawing is a cleared cell, which
 * keeps its place in GetNumbers.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

public class GameBoardTests
{
    private const int Ten = 10;

    [Fact]
    public void The_searches_find_what_a_plain_scan_of_any_board_finds_in_the_same_order()
    {
        // The fixed seed gives the same boards on each run, so a failing round can be repeated.
        var random = new Random(20);
        for (var round = 0; round < 1500; round++)
        {
            var board = Boards.Random(random);
            var numbers = board.GetNumbers();

            var first = board.FindNumbersPairWithSum(Ten);
            var expectedFirst = PlainScanBoard.FindFirst(numbers, Ten);
            Assert.Equal(expectedFirst is not null, first.Success);
            if (expectedFirst is not null)
                AssertSame(expectedFirst, first);

            var (startRow, rows) = (random.Next(0, 6), random.Next(1, 20));
            // The plain scan takes cell indexes where the board takes rows, so both bounds are
            // multiplied by the column count: with 9 columns, startRow 2 and 3 rows become 18 and
            // 45.
            var expected = PlainScanBoard.FindAll(numbers, Ten, startRow * board.ColumnsCount, (startRow + rows) * board.ColumnsCount).ToList();
            var found = board.FindAllNumbersPairsWithSum(Ten, startRow, rows).ToList();
            Assert.Equal(expected.Count, found.Count);
            for (var index = 0; index < found.Count; index++)
                AssertSame(expected[index], found[index]);
        }
    }

    [Fact]
    public void Two_picked_cells_are_judged_as_by_a_plain_scan_whichever_comes_first()
    {
        var random = new Random(21);
        for (var round = 0; round < 2000; round++)
        {
            var board = Boards.Random(random);
            var live = board.GetLiveNumbers();
            if (live.Count < 2)
                continue;

            // GetItems draws with replacement, so one cell can come up twice; that is no pair and
            // the round is skipped.
            var picked = random.GetItems(live.ToArray(), 2);
            if (picked[0] == picked[1])
                continue;

            var verdict = board.FindNumbersPairWithSum(picked[0].Position, picked[1].Position, Ten);
            AssertSame(PlainScanBoard.Judge(board.GetNumbers(), picked[0], picked[1], Ten), verdict);
        }
    }

    /// <summary>
    /// The indexes count cleared cells too, so the 6 in "4 . 6" has index 2. OneByOne runs on from
    /// the end of a row to the start of the next, as from 3 to 7 in the first case. A blocked pair
    /// still reports its direction, while digits that do not match, such as 2 and 9, report None.
    /// </summary>
    [Theory]
    [InlineData("1 1 3 / 7 1 1", 2, 3, true, false, PairDirectionVariant.OneByOne)]
    [InlineData("2 1 1 / 3 4 3 / 1 1 8", 0, 8, false, false, PairDirectionVariant.Diagonally)]
    [InlineData("2 1 1 / 3 . 3 / 1 1 8", 0, 8, true, false, PairDirectionVariant.Diagonally)]
    [InlineData("1 5 1 / 3 . 3 / 1 5 8", 1, 7, true, false, PairDirectionVariant.Vertically)]
    [InlineData("4 . 6 / 1 1 1", 0, 2, true, false, PairDirectionVariant.Horizontally)]
    [InlineData("4 6 1 / 1 1 1", 0, 1, true, true, PairDirectionVariant.Horizontally)]
    [InlineData("2 9 1 / 1 1 1", 0, 1, false, false, PairDirectionVariant.None)]
    public void A_pair_needs_matching_digits_and_a_free_line(
        string drawing, int first, int second, bool success, bool neighbors, PairDirectionVariant direction)
    {
        var board = Boards.Draw(drawing.Replace('/', '\n'));
        var numbers = board.GetNumbers();

        var result = board.FindNumbersPairWithSum(numbers[first].Position, numbers[second].Position, Ten);

        Assert.Equal((success, neighbors, direction), (result.Success, result.PairNeighbors, result.PairDirection));
        // Only the second case has a direction without success: the 4 stands between 2 and 8 and
        // is the one obstructing cell.
        Assert.Equal(direction == PairDirectionVariant.None || success ? 0 : 1, result.ObstructingNumbers.Count);
    }

    [Fact]
    public void Added_numbers_follow_the_last_cell_and_get_ids_that_never_existed()
    {
        var board = Boards.Create(9);
        board.SetNumbers([.. Enumerable.Repeat(5, 35)]);
        // Ten of the 35 cells die, so 25 are copied and 35 + 25 makes 60. Cell 35 fills the last
        // column of row 3, as 3 * 9 + 8 = 35, and cell 36 opens row 4.
        for (var id = 0; id < 10; id++)
            board.SetNumberDead(id, dead: true);

        board.DuplicateNumbers();

        Assert.Equal(60, board.Length);
        Assert.Equal(Enumerable.Range(0, 60), board.GetNumbers().Select(number => number.Id));
        Assert.Equal(new GameBoardPosition(3, 8), board.GetNumberById(35)!.Position);
        Assert.Equal(new GameBoardPosition(4, 0), board.GetNumberById(36)!.Position);

        var restored = Boards.Create(9);
        // Reversing puts id 0 last, so counting on from the last cell would repeat ids. Of the 60
        // cells 50 are live, which makes 110 distinct ids.
        restored.SetNumbers(Enumerable.Reverse(board.GetNumbers()).ToList());
        restored.DuplicateNumbers();
        Assert.Equal(110, restored.GetNumbers().Select(number => number.Id).Distinct().Count());
    }

    [Fact]
    public void Only_rows_without_a_live_digit_go_and_the_others_close_up_in_their_columns()
    {
        var board = Boards.Draw("""
            . . .
            . 4 .
            . . .
            7 . 2
            . .
            """);

        // Rows 0, 2 and 4 go, the short last one included. The 4 moves up to row 0 and the 7 and 2
        // to row 1, all in their old columns.
        Assert.Equal(3, board.RemoveDeadRows());

        Assert.Equal(2, board.RowsCount);
        Assert.Equal((4, 7, 2), (board.GetNumberByPosition(0, 1)!.Number, board.GetNumberByPosition(1, 0)!.Number, board.GetNumberByPosition(1, 2)!.Number));
        Assert.Equal(0, board.RemoveDeadRows());
    }

    [Fact]
    public void A_looked_up_cell_is_a_copy_while_the_listed_ones_are_the_boards_own()
    {
        var board = Boards.Draw("1 2 3");

        board.GetNumberById(0)!.SetNumber(9);
        board.GetNumbers()[1].SetNumber(9);

        Assert.Equal([1, 9, 3], board.GetNumbers().Select(number => number.Number));
        Assert.Null(board.GetNumberByPosition(0, 3));
        Assert.Throws<ArgumentException>(() => board.SetColumnsCount(0));
        Assert.Equal(3, board.ColumnsCount);
    }

    [Fact]
    public void Pushing_a_held_cell_takes_it_out_and_a_third_one_pushes_out_the_oldest()
    {
        var cells = Boards.Cells("1 2 3");
        var pair = new Pair<GameBoardNumber>(cells[0], cells[1]);

        pair.Push(cells[2]);
        Assert.Equal((cells[1], cells[2]), (pair.First, pair.Second));

        // The clone is a different object, so a held cell is recognized by equality and not by
        // reference. The cell that stays moves up to First.
        pair.Push(cells[1].Clone());
        Assert.Equal((cells[2], null), (pair.First, pair.Second));
        Assert.True(Pair.Create(cells[0], cells[0]).IsEmpty);
    }

    private static void AssertSame(FindNumbersPairResult expected, FindNumbersPairResult found)
    {
        // Comparing references works only because both sides take their cells from the board's own
        // list; a search returning copies would fail here.
        Assert.Same(expected.Numbers.First, found.Numbers.First);
        Assert.Same(expected.Numbers.Second, found.Numbers.Second);
        Assert.Equal(
            (expected.Success, expected.PairNeighbors, expected.PairDirection, expected.Sum),
            (found.Success, found.PairNeighbors, found.PairDirection, found.Sum));
        Assert.Equal(expected.ObstructingNumbers.Select(number => number.Id).Order(), found.ObstructingNumbers.Select(number => number.Id).Order());
    }
}
