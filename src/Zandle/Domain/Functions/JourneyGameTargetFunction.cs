/*
 * Maps a level number to either a score to reach or three pools of crystals. The switch picks the
 * row, and the two helpers fill in the type and leave the unused half empty.
 */
using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Functions;

/// <summary>The table of the journey's fifteen levels.</summary>
public sealed class JourneyGameTargetFunction : IJourneyGameTargetFunction
{
    /// <summary>
    /// Each pair is a crystal id and a count, in the order easy, hard, additional. Level 1 thus
    /// holds 2 + 2 + 1 = 5 crystals of id 1. Numbers outside 1 to 15 fall through to the type None.
    /// </summary>
    public JourneyGameTarget Execute(int levelNumber) => levelNumber switch
    {
        1 => Crystals([(1, 2)], [(1, 2)], [(1, 1)]),
        2 => Score(100),
        3 => Crystals([(1, 2)], [(1, 2), (4, 2)], [(1, 1), (4, 3)]),
        4 => Crystals([(1, 2), (4, 1)], [(1, 3), (4, 3)], [(1, 3), (4, 3)]),
        5 => Score(180),
        6 => Crystals([(1, 2), (5, 2)], [(1, 3), (5, 3)], [(1, 6), (5, 4)]),
        7 => Crystals([(1, 5), (4, 4)], [(1, 3), (4, 4), (5, 3)], [(1, 5), (4, 3), (5, 6)]),
        8 => Score(300),
        9 => Crystals([(1, 8), (4, 4)], [(1, 5), (4, 3), (5, 2)], [(4, 4), (5, 5), (6, 5)]),
        10 => Score(430),
        11 => Score(600),
        12 => Crystals(
            [(1, 10), (4, 4), (5, 3), (6, 1)],
            [(1, 4), (4, 4), (5, 4), (6, 2)],
            [(1, 1), (2, 4), (4, 4), (5, 3), (6, 4)]),
        13 => Crystals(
            [(1, 8), (4, 6), (5, 4), (6, 2)],
            [(1, 3), (2, 2), (4, 5), (5, 6), (6, 4)],
            [(1, 6), (2, 4), (3, 3), (4, 2), (5, 1), (6, 4)]),
        14 => Score(750),
        15 => Crystals(
            [(1, 12), (2, 1), (4, 6), (5, 5), (6, 4)],
            [(1, 5), (2, 2), (4, 7), (5, 5), (6, 1)],
            [(1, 2), (2, 6), (3, 6), (4, 2), (5, 3), (6, 7)]),
        _ => new(JourneyGameType.None, 0, [], [], []),
    };

    private static JourneyGameTarget Score(int score) => new(JourneyGameType.Score, score, [], [], []);

    private static JourneyGameTarget Crystals(
        (int Id, int Count)[] easy,
        (int Id, int Count)[] hard,
        (int Id, int Count)[] additional) => new(JourneyGameType.Crystals, 0, Pool(easy), Pool(hard), Pool(additional));

    /// <summary>
    /// Builds new crystal objects on each call, because BoardCrystals lowers the counts of its
    /// target in place and shared ones would carry over into the next game.
    /// </summary>
    private static List<JourneyCrystal> Pool((int Id, int Count)[] crystals) =>
        [.. crystals.Select(crystal => new JourneyCrystal(crystal.Id, crystal.Count))];
}
