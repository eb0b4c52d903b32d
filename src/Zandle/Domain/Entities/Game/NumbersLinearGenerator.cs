/*
 * Deals a board as a chain of lines, rows or columns, in which each new digit may pair with
 * neighbours already dealt. BuildLines hands each line the one before it, and NextNumber decides
 * between pairing and a plain pick. If no digit paired, PlantPairs forces some in afterwards.
 * SetColumnsCount must come before Execute, which divides by the column count.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <inheritdoc />
public sealed class NumbersLinearGenerator(float probX, float probY, bool generateByRows, Random? random = null) : INumbersLinearGenerator
{
    private readonly Random _random = random ?? Random.Shared;
    private readonly bool _generateByRows = generateByRows;
    private readonly List<int> _candidates = [];

    private float _probX = probX;
    private float _probY = probY;
    private int _columnsCount;
    private int _minNumber;
    private int _maxNumber;
    private int _successCounter;

    public void SetProbabilities(float probX, float probY)
    {
        _probX = probX;
        _probY = probY;
    }

    public void SetColumnsCount(int columnsCount) => _columnsCount = columnsCount;

    public List<int> Execute(int min, int max, int length)
    {
        if (_candidates.Count == 0)
            _candidates.AddRange(Enumerable.Range(min, max - min + 1));

        _minNumber = min;
        _maxNumber = max;
        // Counts for this deal only; a leftover count would keep PlantPairs from running.
        _successCounter = 0;

        var rows = (length + _columnsCount - 1) / _columnsCount;
        var numbers = _generateByRows
            ? BuildLines(rows, _columnsCount).SelectMany(row => row)
            : ReadByRows(BuildLines(_columnsCount, rows), rows);
        // Whole lines can overshoot: 35 digits in 9 columns build 4 rows, 36 digits, and the last
        // is dropped.
        List<int> deal = [.. numbers.Take(length)];

        if (_successCounter == 0)
            PlantPairs(deal);
        return deal;
    }

    private static IEnumerable<int> ReadByRows(List<List<int>> columns, int rows) =>
        Enumerable.Range(0, rows).SelectMany(row => columns.Select(column => column[row]));

    private List<List<int>> BuildLines(int count, int length)
    {
        List<List<int>> lines = [];
        for (var index = 0; index < count; index++)
            lines.Add(BuildLine(lines.LastOrDefault(), length));
        return lines;
    }

    private List<int> BuildLine(List<int>? previousLine, int length)
    {
        List<int> line = [];
        // The very first digit has no neighbours to go by, so it is drawn from the whole range.
        if (previousLine is null && length > 0)
            line.Add(_random.Next(_minNumber, _maxNumber + 1));

        while (line.Count < length)
            line.Add(NextNumber(DealtLine.GetNeighbors(previousLine, line)));
        return line;
    }

    private int NextNumber(List<int> neighbors)
    {
        foreach (var neighbor in neighbors)
        {
            // The chance is split among the neighbours, which are tried in turn: with 0.5 and two
            // of them, each gets 0.25.
            if (!_random.Hits(_probX / neighbors.Count))
                continue;

            _successCounter++;
            return _random.Hits(_probY / neighbors.Count) ? neighbor : DealtLine.Complement(neighbor);
        }

        return _random.Pick(DealtLine.WithoutPartners(_candidates, [.. neighbors]));
    }

    private void PlantPairs(List<int> numbers)
    {
        if (numbers.Count < 2)
            return;

        // Half the digits times the larger chance, rounded: 27 digits at 0.4 give 5.4, so 5
        // rounds. The same index can come up twice, so fewer digits may change.
        var count = (int)((numbers.Count * 0.5f * Math.Max(_probX, _probY)) + 0.5f);
        for (; count > 0; count--)
        {
            // The upper bound is exclusive, so index + 1 stays inside the list.
            var index = _random.Next(numbers.Count - 1);
            numbers[index] = DealtLine.Complement(numbers[index + 1]);
        }
    }
}
