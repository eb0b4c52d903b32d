/*
 * Deals a board by covering it with three by three blocks and reading the digits back row by row.
 * Execute builds the blocks independently, so pairing is arranged only inside a block, from the
 * centre out to the corners and then to the edges. SetColumnsCount must be called before Execute,
 * which divides by the column count.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <inheritdoc />
public sealed class NumbersBlocksGenerator(float probB, float probC, float probX, Random? random = null) : INumbersBlocksGenerator
{
    private const int BlockSize = 3;

    private readonly Random _random = random ?? Random.Shared;
    private readonly List<int> _candidates = [];

    private float _probB = probB;
    private float _probC = probC;
    private float _probX = probX;
    private int _columnsCount;

    public void SetProbabilities(float probB, float probC, float probX)
    {
        _probB = probB;
        _probC = probC;
        _probX = probX;
    }

    public void SetColumnsCount(int columnsCount) => _columnsCount = columnsCount;

    public List<int> Execute(int min, int max, int length)
    {
        if (_candidates.Count == 0)
            _candidates.AddRange(Enumerable.Range(min, max - min + 1));

        var rows = DivideUp(length, _columnsCount);
        var blocksPerBand = DivideUp(_columnsCount, BlockSize);
        // Blocks that overhang the board are still built whole: 35 digits in 9 columns make 4
        // rows, so 3 blocks per band and 2 bands, 6 blocks in all.
        var blocks = new int[blocksPerBand * DivideUp(rows, BlockSize)][,];
        for (var index = 0; index < blocks.Length; index++)
            blocks[index] = BuildBlock(min, max);

        List<int> numbers = new(length);
        for (var index = 0; index < length; index++)
        {
            var (row, column) = (index / _columnsCount, index % _columnsCount);
            // With 9 columns, index 31 is row 3, column 4, which reads block 3 * 1 + 1 = 4 at [0,
            // 1].
            var block = blocks[(blocksPerBand * (row / BlockSize)) + (column / BlockSize)];
            numbers.Add(block[row % BlockSize, column % BlockSize]);
        }

        return numbers;
    }

    private static int DivideUp(int value, int divisor) => (value + divisor - 1) / divisor;

    private int[,] BuildBlock(int min, int max)
    {
        var block = new int[BlockSize, BlockSize];
        var centre = _random.Next(min, max + 1);
        block[1, 1] = centre;

        block[0, 0] = GenerateNumberB(centre);
        block[2, 2] = GenerateNumberB(centre);
        block[0, 2] = GenerateNumberB(centre);
        block[2, 0] = GenerateNumberB(centre);

        // Corners must be dealt before this, as edges read them. Going clockwise, each edge may
        // pair with a different corner. Edges not yet dealt are passed as 0: both for this first
        // one, none for the last.
        block[0, 1] = GenerateNumberC(min, max, block[0, 0], block[0, 2], centre, block[1, 0], block[1, 2]);
        block[1, 2] = GenerateNumberC(min, max, block[0, 2], block[2, 2], centre, block[0, 1], block[2, 1]);
        block[2, 1] = GenerateNumberC(min, max, block[2, 2], block[2, 0], centre, block[1, 2], block[1, 0]);
        block[1, 0] = GenerateNumberC(min, max, block[2, 0], block[0, 0], centre, block[0, 1], block[2, 1]);
        return block;
    }

    /// <summary>A corner's digit.</summary>
    private int GenerateNumberB(int centre)
    {
        // A copy, since removing from _candidates itself would shrink the choice for later blocks.
        List<int> others = [.. _candidates];
        others.Remove(centre);
        var number = _random.Pick(others);
        return _random.Hits(_probB) ? Pair(centre) : number;
    }

    /// <summary>An edge's digit; the first neighbour is the one it may pair with.</summary>
    private int GenerateNumberC(int min, int max, params ReadOnlySpan<int> neighbors)
    {
        var others = DealtLine.WithoutPartners(_candidates, neighbors);
        // The neighbours can rule out every candidate; then any digit of the range will do.
        var number = others.Count > 0 ? _random.Pick(others) : _random.Next(min, max + 1);
        return _random.Hits(_probC) ? Pair(neighbors[0]) : number;
    }

    /// <summary>
    /// For 4 a hit gives 4 again, a miss gives 6.
    /// </summary>
    private int Pair(int number) => _random.Hits(_probX) ? number : DealtLine.Complement(number);
}
