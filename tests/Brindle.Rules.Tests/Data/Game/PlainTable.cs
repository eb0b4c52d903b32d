using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Rules.Tests.Data.Game;

/// <summary>
/// Counts a game as two people with paper and pencil would: each tile lies at another one, a tile that nothing was put to is an end,
/// and the ends are added up. It shares nothing with the engine but the moves.
/// </summary>
internal sealed class PlainTable(GameId variant, int winScore)
{
    private readonly Dictionary<(int A, int B), Lying> _board = [];
    private readonly Dictionary<string, int> _points = [];

    public Dictionary<string, int> Totals { get; } = [];

    public void StartRound(IEnumerable<string> players)
    {
        _board.Clear();
        _points.Clear();
        foreach (var player in players)
        {
            Totals.TryAdd(player, 0);
            _points[player] = 0;
        }
    }

    /// <summary>The points of the move.</summary>
    public int Place(string player, (int A, int B) tile, (int A, int B)? at)
    {
        var outside = -1;
        if (at is { } place)
        {
            var neighbour = _board[place];
            neighbour.Neighbours++;
            var touching = tile.A == place.A || tile.A == place.B ? tile.A : tile.B;
            outside = tile.A + tile.B - touching;
            if (neighbour.Neighbours == 1 && neighbour.Outside < 0) // the first tile shows its other half from now on
                neighbour.Outside = place.A + place.B - touching;
        }

        _board.Add(tile, new Lying(tile.A == tile.B) { Outside = outside, Neighbours = at is null ? 0 : 1, Pips = tile.A + tile.B });

        var ends = variant == GameId.AllFives ? EndsTotal() : 1;
        var points = ends % 5 == 0 ? ends : 0;
        _points[player] += points;
        return points;
    }

    /// <summary>Adds up the round; true when its winner has won the game.</summary>
    /// <param name="left">The pips of each tile that a player still holds.</param>
    public bool EndRound(Dictionary<string, int[]> left)
    {
        var winner = left.FirstOrDefault(hand => hand.Value.Length == 0).Key
            ?? left.Keys.FirstOrDefault(player => Totals[player] + _points[player] >= winScore)
            ?? left.OrderBy(hand => hand.Value.Sum()).ThenBy(hand => hand.Value.Min()).First().Key;

        var bonus = left.Where(hand => hand.Key != winner).Sum(hand => hand.Value.Sum());
        if (variant == GameId.AllFives)
            bonus = Enumerable.Range(0, 40).Select(fives => fives * 5).MinBy(fives => Math.Abs(fives - bonus));

        foreach (var (player, points) in _points)
            Totals[player] += points + (player == winner ? bonus : 0);

        return Totals[winner] >= winScore;
    }

    public int EndsTotal() => _board.Values.Where(tile => tile.Neighbours < 2).Sum(tile => tile.IsDouble || tile.Neighbours == 0 ? tile.Pips : tile.Outside);

    private sealed class Lying(bool isDouble)
    {
        public bool IsDouble { get; } = isDouble;

        public int Pips { get; init; }

        public int Outside { get; set; }

        public int Neighbours { get; set; }
    }
}
