/*
 * Lays out random boards from RandomBoards and checks the geometry of each tile against the tiles
 * laid before it. No two may overlap, each must touch the tile it was joined to with an equal
 * number, and a double must lie centred and across its line. Halves turns a placement into squares
 * of 2 by 2 cells, and Touch compares their edges.
 */
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Views.Game;

namespace Kestrova.Common.Tests.Presentation.UI.Game;

public class BoardLayoutTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Any_board_lies_as_at_a_real_table(bool hasSpinner)
    {
        // The fixed seed repeats the same 3000 games in each run, so the game number in a failure
        // message can be found again.
        var random = new Random(17);
        for (var game = 0; game < 3000; game++)
        {
            var played = RandomBoards.Play(random, hasSpinner);
            var count = random.Next(1, played.Count + 1);
            // Tiles are joined only to earlier ones, so any beginning of a game is a board of its
            // own. The cut copies the list but not the tiles, which still know neighbours beyond
            // the cut.
            var board = played[..count];
            var layout = new BoardLayout(board);

            Assert.Equal(count, layout.Placements.Count);
            for (var i = 0; i < count; i++)
            {
                var (dice, placement) = (board[i], layout.Placements[i]);
                for (var j = 0; j < i; j++)
                    Assert.False(placement.DiceRect.HasOverlap(layout.Placements[j].DiceRect), $"Game {game}: {dice} lies on {board[j]}.");
                if (i == 0)
                    continue;

                // The first connected tile is the one this tile was put to. The opening tile has
                // none such, which is why it was skipped above.
                var joined = board.FindIndex(other => other.Equals(dice.FirstConnectedDice));
                Assert.True(EqualHalvesTouch(dice, placement, board[joined], layout.Placements[joined]), $"Game {game}: {dice} does not touch {board[joined]}.");
                if (dice.IsDouble || board[joined].IsDouble)
                    Assert.True(SharesAxis(placement, layout.Placements[joined]), $"Game {game}: {dice} joins {board[joined]} beside its middle.");
                if (dice.IsDouble)
                    Assert.True(LiesAcross(placement, layout.Placements[joined]), $"Game {game}: {dice} lies along its line.");
            }
        }
    }

    private static bool SharesAxis(BoardDicePlacement a, BoardDicePlacement b) =>
        a.CellPosition.X == b.CellPosition.X || a.CellPosition.Y == b.CellPosition.Y;

    private static bool LiesAcross(BoardDicePlacement dice, BoardDicePlacement joined)
    {
        // With equal Y the two lie side by side, so the double must stand upright. Otherwise one
        // is above the other and the double must lie flat. This relies on the shared axis checked
        // before.
        var isBeside = dice.CellPosition.Y == joined.CellPosition.Y;
        return isBeside != dice.IsDicePlacedHorizontally;
    }

    /// <summary>Each half is a square of its own; a double shows its number everywhere.</summary>
    private static bool EqualHalvesTouch(BoardDice dice, BoardDicePlacement placement, BoardDice other, BoardDicePlacement otherPlacement) =>
        Halves(dice, placement).Any(half => Halves(other, otherPlacement).Any(otherHalf => half.Side == otherHalf.Side && Touch(half.Cells, otherHalf.Cells)));

    private static IEnumerable<(int Side, Square Cells)> Halves(BoardDice dice, BoardDicePlacement placement)
    {
        var (x, y) = placement.CellPosition;
        // The step from the centre of the tile to the middle of its SideA half; SideB lies the
        // opposite way. A Horizontal tile at (0, 0) has SideA around (-1, 0) and SideB around (1,
        // 0).
        var (toFirstX, toFirstY) = placement.Orientation switch
        {
            DiceOrientation.Vertical => (0, 1),
            DiceOrientation.VerticalReversed => (0, -1),
            DiceOrientation.Horizontal => (-1, 0),
            _ => (1, 0),
        };
        yield return (dice.SideA, Square.Around(x + toFirstX, y + toFirstY, 2, 2));
        yield return (dice.SideB, Square.Around(x - toFirstX, y - toFirstY, 2, 2));
        // The middle of a double counts as a third square, so that a tile joined to the centre of
        // its long side shares a whole edge with it.
        if (dice.IsDouble)
            yield return (dice.SideA, Square.Around(x, y, 2, 2));
    }

    /// <summary>They share a whole edge.</summary>
    private static bool Touch(Square a, Square b) =>
        (a.Bottom == b.Bottom && (a.Right == b.Left || b.Right == a.Left)) || (a.Left == b.Left && (a.Top == b.Bottom || b.Top == a.Bottom));
}
