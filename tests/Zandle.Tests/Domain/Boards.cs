/*
 * Builds game boards for tests, either from a drawing or at random. Both ways go through Create,
 * which supplies the four pair finders and sets the column count before any numbers are placed.
 * Draw hands over finished cells, dead ones included, while Random hands over plain digits and
 * marks the dead cells afterwards.
 */
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Tests.Domain;

/// <summary>Draws boards: digits row by row, a dot for a dead cell.</summary>
public static class Boards
{
    public static GameBoard Create(int columns)
    {
        var board = new GameBoard(
            new HorizontalNumbersPairFinder(),
            new VerticalNumbersPairFinder(),
            new DiagonalNumbersPairFinder(),
            new OneByOneNumbersPairFinder());
        board.SetColumnsCount(columns);
        return board;
    }

    public static GameBoard Draw(string drawing)
    {
        var rows = drawing.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        // The first row alone sets the width, with spaces left out: 5 5 4 makes three columns. A
        // drawing without any row throws here.
        var board = Create(rows[0].Replace(" ", "", StringComparison.Ordinal).Length);
        board.SetNumbers(Cells(drawing));
        return board;
    }

    public static List<GameBoardNumber> Cells(string drawing)
    {
        List<GameBoardNumber> cells = [];
        var rows = drawing.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        for (var row = 0; row < rows.Length; row++)
        {
            var digits = rows[row].Replace(" ", "", StringComparison.Ordinal);
            for (var column = 0; column < digits.Length; column++)
            {
                var isDead = digits[column] == '.';
                // The count before adding serves as the index, so cells are numbered from 0 in
                // reading order. A dot holds no digit, so its cell gets the value 1 and is marked
                // dead.
                cells.Add(new(cells.Count, row, column, isDead ? 1 : digits[column] - '0', isDead));
            }
        }

        return cells;
    }

    /// <summary>A board of any shape: 1 to 12 columns, dead cells, a short last row.</summary>
    public static GameBoard Random(Random random)
    {
        var board = Create(random.Next(1, 13));
        var deadShare = random.NextDouble() * 0.9;
        var digits = random.Next(2, 10);
        // Upper bounds are exclusive: 0 to 89 digits, from 1 up to a highest digit between 2 and
        // 9. The board can therefore be empty or end in a short row.
        board.SetNumbers([.. Enumerable.Range(0, random.Next(0, 90)).Select(_ => random.Next(1, digits + 1))]);
        foreach (var number in board.GetNumbers())
            number.IsDead = random.NextDouble() < deadShare;
        return board;
    }
}
