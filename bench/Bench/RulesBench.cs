using BenchmarkDotNet.Attributes;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Tests.Domain;

namespace Kestrova.Bench;

/// <summary>The pair searches of a big board beside the plain scan that defines them.</summary>
public class PairSearchBench
{
    private const int Cells = 1200;
    private const int Ten = 10;

    private readonly GameBoard _withoutPairs = RulesBoards.WithoutPairs(Cells);
    private readonly GameBoard _withManyPairs = RulesBoards.WithManyPairs(Cells);

    [Benchmark]
    public bool AnyPair_none_there() => _withoutPairs.FindNumbersPairWithSum(Ten).Success;

    [Benchmark]
    public bool AnyPair_none_there_plain_scan() => PlainScanBoard.FindFirst(_withoutPairs.GetNumbers(), Ten) is not null;

    [Benchmark]
    public int AllPairs() => _withManyPairs.FindAllNumbersPairsWithSum(Ten, 0, Cells).Count;

    [Benchmark]
    public int AllPairs_plain_scan() => PlainScanBoard.FindAll(_withManyPairs.GetNumbers(), Ten, 0, Cells).Count();
}

/// <summary>A whole move, from the two taps to the last event, and its undo. The cost should follow the cells in a straight line.</summary>
public class MoveBench
{
    private TestGame _game = null!;
    private FindNumbersPairResult _pair = null!;

    [Params(300, 600, 1200, 2400)]
    public int Cells { get; set; }

    [GlobalSetup]
    public void Open()
    {
        // The last row holds the only pair, so that every search has to go the whole way.
        var board = RulesBoards.WithoutPairs(Cells);
        var numbers = board.GetNumbers();
        numbers[^1].SetNumber(numbers[^2].Number);
        _pair = board.FindNumbersPairWithSum(10);

        var player = new TestPlayer();
        player.Prefs.UndoHintsCount = int.MaxValue / 4;
        _game = TestGame.Restore(TestGame.Save(numbers), player);
        _game.Model.StartGame();
    }

    [Benchmark]
    public int Move_and_undo()
    {
        _game.Model.ToggleBoardCell(_pair.Numbers.First!.Id);
        _game.Model.ToggleBoardCell(_pair.Numbers.Second!.Id);
        _game.Model.UseUndoHint();
        _game.Events.Clear();
        return _game.Board.Count;
    }
}

internal static class RulesBoards
{
    private const int Columns = 9;

    /// <summary>Live cells of which no one makes a pair with its next cell or those around it in the row above.</summary>
    public static GameBoard WithoutPairs(int cells)
    {
        List<int> digits = [];
        for (var index = 0; index < cells; index++)
        {
            int[] seen = [index - 1, index - Columns + 1, index - Columns, index - Columns - 1];
            var partners = seen.Where(other => other >= 0).Select(other => digits[other]).ToHashSet();
            digits.Add(Enumerable.Range(1, 5).First(digit => !partners.Contains(digit)));
        }

        return Create(digits);
    }

    public static GameBoard WithManyPairs(int cells)
    {
        var random = new Random(1);
        return Create([.. Enumerable.Range(0, cells).Select(_ => random.Next(1, 10))]);
    }

    private static GameBoard Create(List<int> digits)
    {
        var board = Boards.Create(Columns);
        board.SetNumbers(digits);
        return board;
    }
}
