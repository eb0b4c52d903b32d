/*
 * Builds finished games of each kind for the result screens without playing them. Classic, Daily
 * and Journey differ in their scores and targets and share a board from Snapshot, which is
 * computed from the cell numbers and so is the same on each run.
 */
using Kestrova.Zandle.Domain.Entities;
using Kestrova.Zandle.Domain.Entities.Game;
using Kestrova.Zandle.Domain.Entities.Journey;
using Kestrova.Zandle.Domain.Functions;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Tests.Presentation.Results;

/// <summary>Games that have ended.</summary>
internal static class Endings
{
    /// <summary>A classic game with a board of that many full rows and one begun.</summary>
    public static GameResultViewModel Classic(int score, int bestScore, int rows = 6) =>
        new(new GameResult(false, false, GameProperties.Default, DailyChallengeGameProperties.None, score, bestScore, score >= bestScore, Snapshot(rows)));

    /// <summary>
    /// Reaching the target exactly counts as success: 100 of 100 is won, 99 is not.
    /// </summary>
    public static GameResultViewModel Daily(int score, int target) => new(new GameResult(
        true, score >= target, GameProperties.Default, new(new DateTime(2026, 12, 24), target), score, 0, false, Snapshot(3)));

    public static JourneyGameResultViewModel Journey(int level, int progress) => new(
        JourneyLevel(level) with { LevelProgress = progress, GameOver = true },
        new GameResult(false, false, GameProperties.Default, DailyChallengeGameProperties.None, 120, 0, false, Snapshot(3)));

    /// <summary>A level that has not been played yet.</summary>
    public static JourneyGameSave JourneyLevel(int level)
    {
        // The target and its clone are separate objects, so a change to one leaves the other as it
        // was.
        var target = new JourneyGameTargetFunction().Execute(level);
        return new(level, 0, GameOver: false, level == 15, target, target.Clone(), null, null);
    }

    private static GameSnapshot Snapshot(int rows)
    {
        // Six rows give 6 * 9 + 4 = 58 cells: six full rows and four cells in the seventh. Values
        // stay within 1 to 9, with cells 0, 1 and 2 holding 1, 8 and 6. Two of every five cells
        // are dead, beginning with 0 and 2.
        List<GameBoardNumber> numbers = [.. Enumerable.Range(0, rows * 9 + 4)
            .Select(static id => new GameBoardNumber(id, id / 9, id % 9, 1 + id * 7 % 9, dead: id * 13 % 5 < 2))];
        var hint = new GameHintAccountant(GameHintAvailabilityState.Unavailable);
        return new(
            9, numbers, new(), new(), GameState.Over, GameMode.Default, 1, 0, GameResult.None,
            hint, hint, hint, hint, hint, hint, false, 0, false, false, false, false, null, null);
    }
}
