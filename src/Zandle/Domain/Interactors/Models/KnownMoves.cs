using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The pairs found so far on the current board, searched a few rows at a time and only as far as needed.</summary>
internal sealed class KnownMoves(GameBoard board)
{
    private const int RowsCountToSearchAvailableMoves = 3;

    private readonly List<FindNumbersPairResult> _moves = [];

    private int _startRow;
    private int _nextIndex;

    public int Sum { get; set; }

    public IReadOnlyList<FindNumbersPairResult> Found => _moves;

    /// <summary>Forgets the moves because the board has changed. The place in the list is kept.</summary>
    public void Clear()
    {
        _moves.Clear();
        _startRow = 0;
    }

    public void StartOver() => _nextIndex = 0;

    /// <summary>Searches on until at least one more move is found or the board ends.</summary>
    public void Search()
    {
        while (_startRow < board.RowsCount)
        {
            var moves = board.FindAllNumbersPairsWithSum(Sum, _startRow, RowsCountToSearchAvailableMoves);
            _startRow = Math.Min(_startRow + RowsCountToSearchAvailableMoves, board.RowsCount);
            _moves.AddRange(moves);
            if (moves.Count > 0)
                return;
        }
    }

    public bool Exist()
    {
        if (_moves.Count == 0 || _nextIndex % _moves.Count == _moves.Count - 1)
            Search();
        return _moves.Count > 0;
    }

    /// <summary>Walks through the moves, round and round.</summary>
    public FindNumbersPairResult Next() => _moves[_nextIndex++ % _moves.Count];
}
