/*
 * Carries the outcome of a game in properties that are set at construction and have no setters.
 * None is the placeholder that spares callers a null result. It builds a new object on each read
 * and the class defines no equality, so test IsNone instead of comparing with None.
 */
namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>How a game ended.</summary>
public sealed class GameResult(
    bool isDailyChallengeGame,
    bool isDailyChallengeCompleted,
    GameProperties gameProperties,
    DailyChallengeGameProperties dailyChallengeGameProperties,
    int finalScore,
    int bestScore,
    bool isNewBestScore,
    GameSnapshot? snapshot)
{
    /// <summary>The result of a game that has not ended; it has no snapshot.</summary>
    public static GameResult None =>
        new(false, false, GameProperties.None, DailyChallengeGameProperties.None, 0, 0, false, null) { IsNone = true };

    public bool IsDailyChallengeGame { get; } = isDailyChallengeGame;

    public bool IsDailyChallengeCompleted { get; } = isDailyChallengeCompleted;

    public GameProperties GameProperties { get; } = gameProperties;

    public DailyChallengeGameProperties DailyChallengeGameProperties { get; } = dailyChallengeGameProperties;

    public int FinalScore { get; } = finalScore;

    public int BestScore { get; } = bestScore;

    public bool IsNewBestScore { get; } = isNewBestScore;

    public GameSnapshot? Snapshot { get; } = snapshot;

    /// <summary>
    /// The private init lets only this class set the mark, and None is where it does so.
    /// </summary>
    public bool IsNone { get; private init; }
}
