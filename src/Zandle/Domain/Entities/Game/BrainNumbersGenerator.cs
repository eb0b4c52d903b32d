/*
 * Deals a board's digits in two steps: PoolBuilder settles how often each pair that makes ten
 * occurs, then Generator places the digits line by line, looking at those already lying around
 * each place. Execute joins the two with a shuffle. A positive column count must be set before
 * Execute: with 0, no digit would leave the pool and the layout would not end. The difficulty is
 * Easy until set.
 */
using System.Runtime.InteropServices;
using Kestrova.Core.Logs;

namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Decides first which digits a board gets, so that a known number of them is left over, and then where they lie.</summary>
public sealed class BrainNumbersGenerator(Random? random = null) : INumbersGenerator
{
    private readonly Random _random = random ?? Random.Shared;
    private readonly PoolBuilder _poolBuilder = new(random ?? Random.Shared);
    private readonly Generator _generator = new(random ?? Random.Shared);

    private BrainNumbersDifficulty _difficulty = BrainNumbersDifficulty.Easy;

    public void SetColumnsCount(int columnsCount) => _generator.ColumnsCount = columnsCount;

    public void SetDifficuly(BrainNumbersDifficulty difficulty)
    {
        _difficulty = difficulty;
        Log.Info($"BrainNumbersGenerator.Difficulty: {difficulty}");
    }

    /// <summary>Deals the digits 1 to 9, whatever range is asked for.</summary>
    public List<int> Execute(int min, int max, int length)
    {
        var pool = _poolBuilder.GenerateNumbers((int)_difficulty, length);
        // Shuffles the list's own storage in place. The layout takes the first fitting partner it
        // meets, so an unshuffled pool would favour the digits added first.
        _random.Shuffle(CollectionsMarshal.AsSpan(pool));
        return _generator.LayOut(pool);
    }

    /// <summary>Two digits that make ten, given out in turn.</summary>
    private sealed class NumPair(int a, int b)
    {
        private bool _lastNumFlag;

        public int A { get; } = a;

        public int B { get; } = b;

        /// <summary>
        /// Gives A, then B, then A again, so that both digits of a pair are drawn about equally
        /// often.
        /// </summary>
        public int GetNumber()
        {
            _lastNumFlag = !_lastNumFlag;
            return _lastNumFlag ? A : B;
        }

        public bool HasNumber(int num) => num == A || num == B;
    }

    /// <summary>Decides which digits a board gets.</summary>
    private sealed class PoolBuilder(Random random)
    {
        private const int Five = 5;

        public List<int> GenerateNumbers(int difficulty, int length)
        {
            NumPair[] pairs = [new(1, 9), new(2, 8), new(3, 7), new(4, 6), new(Five, Five)];
            NumPair[] shuffled = [.. pairs];
            random.Shuffle(shuffled);
            // Must hold the same objects as pairs: NumPair is compared by reference, so a new one
            // with equal digits would not be found.
            HashSet<NumPair> oddPairs = [.. shuffled.Take(difficulty)];

            // Starts with two digits of each pair, an even count, so the loop below adds one digit
            // to the odd pairs only: 11 digits for Easy, 13 for Normal, 15 for Hard. A smaller
            // length still gets that many.
            List<int> pool = [.. pairs.SelectMany(pair => new[] { pair.A, pair.B })];
            foreach (var pair in pairs)
            {
                if (HasWrongParity(pool, pair, oddPairs))
                    pool.Add(pair.GetNumber());
            }

            Fill(pool, pairs, length);
            MendParity(pool, pairs, oddPairs);
            return pool;
        }

        private static bool HasWrongParity(List<int> pool, NumPair pair, HashSet<NumPair> oddPairs)
        {
            var isOdd = pool.Count(pair.HasNumber) % 2 == 1;
            return isOdd != oddPairs.Contains(pair);
        }

        private void Fill(List<int> pool, NumPair[] pairs, int length)
        {
            while (pool.Count < length)
            {
                var pair = pairs[random.Next(pairs.Length)];
                // Two digits of one pair leave its parity as it was. A single free place gets a 5
                // instead, which turns the parity of the fives: Easy with length 42 grows from 11
                // to 41 by twos, then takes one 5.
                if (length - pool.Count == 1)
                {
                    pool.Add(Five);
                    continue;
                }

                pool.Add(pair.GetNumber());
                pool.Add(pair.GetNumber());
            }
        }

        private void MendParity(List<int> pool, NumPair[] pairs, HashSet<NumPair> oddPairs)
        {
            for (var index = 0; index < pairs.Length - 1; index++)
            {
                var pair = pairs[index];
                if (!HasWrongParity(pool, pair, oddPairs))
                    continue;

                List<int> later = [.. pairs[(index + 1)..].SelectMany(next => new[] { next.A, next.B })];
                pool[pool.IndexOf(pair.A)] = random.Pick(later);
            }
        }
    }

    /// <summary>Decides where the digits lie.</summary>
    private sealed class Generator(Random random)
    {
        private const float ProbX = 0.2f;

        public int ColumnsCount { get; set; }

        public List<int> LayOut(List<int> pool)
        {
            List<int> numbers = new(pool.Count);
            List<int>? previousLine = null;
            while (pool.Count > 0)
            {
                previousLine = BuildLine(previousLine, pool, Math.Min(ColumnsCount, pool.Count));
                numbers.AddRange(previousLine);
            }

            return numbers;
        }

        private List<int> BuildLine(List<int>? previousLine, List<int> pool, int length)
        {
            List<int> line = [];
            while (line.Count < length)
            {
                var index = ChooseIndex(pool, DealtLine.GetNeighbors(previousLine, line));
                line.Add(pool[index]);
                pool.RemoveAt(index);
            }

            return line;
        }

        private int ChooseIndex(List<int> pool, List<int> neighbors)
        {
            foreach (var neighbor in neighbors)
            {
                // The neighbours share the 0.2: with three above and one to the left, each hits
                // with 0.05, so a partner is sought in about 19 of 100 cases.
                if (!random.Hits(ProbX / neighbors.Count))
                    continue;

                var partner = pool.FindIndex(number => number == neighbor || number == DealtLine.Complement(neighbor));
                return partner >= 0 ? partner : random.Next(pool.Count);
            }

            // Takes one digit equal to each neighbour and one that completes ten out of a copy of
            // the pool; further equal ones can still be picked. If nothing remains, the whole pool
            // serves.
            var others = DealtLine.WithoutPartners(pool, [.. neighbors]);
            return pool.IndexOf(random.Pick(others.Count > 0 ? others : pool));
        }
    }
}
