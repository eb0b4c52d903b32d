namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>
/// The grid of digits. Its cells are always laid out without gaps in reading order: the cell at list index i
/// stands at row i / columns, column i % columns. Dead cells keep their places until their whole row goes.
/// </summary>
public sealed class GameBoard(
    INumbersPairFinder horizontalPairsSearch,
    INumbersPairFinder verticalPairsSearch,
    INumbersPairFinder diagonalPairsSearch,
    INumbersPairFinder oneByOnePairsSearch)
{
    private readonly INumbersPairFinder _horizontalPairsSearch = horizontalPairsSearch;
    private readonly INumbersPairFinder _verticalPairsSearch = verticalPairsSearch;
    private readonly INumbersPairFinder _diagonalPairsSearch = diagonalPairsSearch;
    private readonly INumbersPairFinder _oneByOnePairsSearch = oneByOnePairsSearch;

    private List<GameBoardNumber> _numbers = [];
    private int _columnsCount;
    private int _lastNumberId;

    /// <summary>The number of cells, dead ones included.</summary>
    public int Length => _numbers.Count;

    public bool IsEmpty => _numbers.Count == 0;

    public int ColumnsCount => _columnsCount;

    public int RowsCount
    {
        get
        {
            var columns = Math.Max(1, _columnsCount);
            return (_numbers.Count + columns - 1) / columns;
        }
    }

    public void SetColumnsCount(int columnsCount)
    {
        if (columnsCount <= 0)
            throw new ArgumentException("GameBoard.SetColumnsCount: columnsCount must be > 0");

        _columnsCount = columnsCount;
        Invalidate();
    }

    /// <summary>Deals a new board: live cells with the ids 0, 1, 2 and so on.</summary>
    public void SetNumbers(List<int> numbers)
    {
        _numbers = new(numbers.Count);
        _lastNumberId = 0;
        foreach (var number in numbers)
            _numbers.Add(new(_lastNumberId++, row: 0, _numbers.Count, number, dead: false));
        Invalidate();
    }

    /// <summary>Restores a board. The board keeps these very cells.</summary>
    public void SetNumbers(List<GameBoardNumber> numbers)
    {
        Sort(numbers);
        _numbers = [.. numbers];
        _lastNumberId = numbers.Aggregate(0, (largest, number) => Math.Max(largest, number.Id)) + 1;
        Invalidate();
    }

    public void UpdateNumber(int id, int number) => _numbers.Find(cell => cell.Id == id)!.SetNumber(number);

    public void SetNumberDead(int id, bool dead)
    {
        if (_numbers.Find(cell => cell.Id == id) is { } number)
            number.IsDead = dead;
    }

    /// <summary>Adds numbers: appends a copy of every live digit, in reading order.</summary>
    public void DuplicateNumbers()
    {
        foreach (var number in GetLiveNumbers())
            _numbers.Add(new(_lastNumberId++, _numbers.Count / _columnsCount, _numbers.Count % _columnsCount, number.Number, dead: false));
    }

    /// <summary>Removes every row whose cells are all dead and returns how many there were.</summary>
    public int RemoveDeadRows()
    {
        var rows = RowsCount;
        var kept = new List<GameBoardNumber>(_numbers.Count);
        for (var start = 0; start < _numbers.Count; start += _columnsCount)
        {
            var row = _numbers.GetRange(start, Math.Min(_columnsCount, _numbers.Count - start));
            if (!row.TrueForAll(number => number.IsDead))
                kept.AddRange(row);
        }

        if (kept.Count == _numbers.Count)
            return 0;

        _numbers = kept;
        Invalidate();
        return rows - RowsCount;
    }

    /// <summary>The board's own cells in reading order; changing one changes the board.</summary>
    public List<GameBoardNumber> GetNumbers() => [.. _numbers];

    /// <summary>The board's own live cells in reading order.</summary>
    public List<GameBoardNumber> GetLiveNumbers() => _numbers.FindAll(number => !number.IsDead);

    /// <summary>A copy of the cell with this id.</summary>
    public GameBoardNumber? GetNumberById(int id) => _numbers.Find(number => number.Id == id)?.Clone();

    /// <summary>A copy of the cell at this place.</summary>
    public GameBoardNumber? GetNumberByPosition(GameBoardPosition position) => At(position.Row, position.Column)?.Clone();

    /// <summary>A copy of the cell at this place.</summary>
    public GameBoardNumber? GetNumberByPosition(int row, int column) => At(row, column)?.Clone();

    /// <summary>Judges two cells.</summary>
    public FindNumbersPairResult FindNumbersPairWithSum(
        GameBoardPosition firstNumberPosition,
        GameBoardPosition secondNumberPosition,
        int sum)
    {
        var first = At(firstNumberPosition.Row, firstNumberPosition.Column);
        var second = At(secondNumberPosition.Row, secondNumberPosition.Column);
        return first is null || second is null ? FindNumbersPairResult.Empty(first, second) : Judge(first, second, sum);
    }

    /// <summary>The first pair of the board: the earliest cell that has a partner, with its earliest partner.</summary>
    public FindNumbersPairResult FindNumbersPairWithSum(int sum) =>
        FindPairs(sum, 0, _numbers.Count).FirstOrDefault() ?? FindNumbersPairResult.Empty(null, null);

    /// <summary>Every pair whose earlier cell lies in the given rows; its partner may lie anywhere after it.</summary>
    public IReadOnlyCollection<FindNumbersPairResult> FindAllNumbersPairsWithSum(int sum, int startRowIndex, int rowsCountToSearch)
    {
        var from = (long)startRowIndex * _columnsCount;
        var to = Math.Min(from + ((long)rowsCountToSearch * _columnsCount), _numbers.Count);
        return from >= to ? [] : [.. FindPairs(sum, (int)from, (int)to)];
    }

    /// <summary>Puts the cells in reading order and closes the gaps.</summary>
    public void Invalidate()
    {
        Sort(_numbers);
        if (_columnsCount == 0)
            return;

        for (var index = 0; index < _numbers.Count; index++)
            _numbers[index].SetPosition(index / _columnsCount, index % _columnsCount);
    }

    private static void Sort(List<GameBoardNumber> numbers)
    {
        for (var index = 1; index < numbers.Count; index++)
        {
            if (numbers[index - 1].CompareTo(numbers[index]) <= 0)
                continue;

            numbers.Sort();
            return;
        }
    }

    private static bool AreDigitsPaired(GameBoardNumber first, GameBoardNumber second, int sum) =>
        first.Number == second.Number || first.Number + second.Number == sum;

    private GameBoardNumber? At(int row, int column)
    {
        if (row < 0 || column < 0 || column >= _columnsCount)
            return null;

        var index = ((long)row * _columnsCount) + column;
        return index < _numbers.Count ? _numbers[(int)index] : null;
    }

    private FindNumbersPairResult Judge(GameBoardNumber first, GameBoardNumber second, int sum)
    {
        if (!AreDigitsPaired(first, second, sum))
            return FindNumbersPairResult.Empty(first, second);

        var rows = Math.Abs(first.Position.Row - second.Position.Row);
        var columns = Math.Abs(first.Position.Column - second.Position.Column);
        var finder = (rows, columns) switch
        {
            (0, > 0) => _horizontalPairsSearch,
            ( > 0, 0) => _verticalPairsSearch,
            _ when rows == columns => _diagonalPairsSearch,
            _ => _oneByOnePairsSearch,
        };
        return finder.Find(_numbers, first.Position, second.Position, sum);
    }

    /// <summary>
    /// The pairs whose earlier cell stands at one of the list indexes, in reading order of that cell and then of its partner.
    /// A cell sees only the first live cell in each direction, so at most four partners are judged. A dead cell is passed
    /// at most once in each direction, by the last live cell before it, which keeps the whole search proportional to the board.
    /// </summary>
    private IEnumerable<FindNumbersPairResult> FindPairs(int sum, int from, int to)
    {
        var partners = new int[4];
        for (var index = from; index < to; index++)
        {
            var number = _numbers[index];
            if (number.IsDead)
                continue;

            FindVisiblePartners(index, partners);
            for (var i = 0; i < partners.Length; i++)
            {
                if (partners[i] == int.MaxValue || (i > 0 && partners[i] == partners[i - 1]))
                    continue;

                var partner = _numbers[partners[i]];
                if (AreDigitsPaired(number, partner, sum) && Judge(number, partner, sum) is { Success: true } pair)
                    yield return pair;
            }
        }
    }

    private void FindVisiblePartners(int index, int[] partners)
    {
        var column = index % _columnsCount;
        partners[0] = FirstLive(index, step: 1, int.MaxValue);
        partners[1] = FirstLive(index, _columnsCount - 1, column);
        partners[2] = FirstLive(index, _columnsCount, int.MaxValue);
        partners[3] = FirstLive(index, _columnsCount + 1, _columnsCount - 1 - column);
        Array.Sort(partners);
    }

    private int FirstLive(int index, int step, int maxSteps)
    {
        for (var steps = 1; steps <= maxSteps; steps++)
        {
            index += step;
            if (index >= _numbers.Count)
                break;
            if (!_numbers[index].IsDead)
                return index;
        }

        return int.MaxValue;
    }
}
