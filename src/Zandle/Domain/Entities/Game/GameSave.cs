namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>Everything needed to go on with a game: a stored game and an undo step alike.</summary>
public sealed class GameSave(
    int version,
    List<GameBoardNumber> gameBoardNumbers,
    int gameStage,
    int gameScore,
    int addNumbersHintCount,
    bool bestScoreWasSet,
    bool isReviveUsed,
    int successfulPairsSequenceLength,
    int pendingTournamentDeltaGameScore,
    double gameTime,
    int removedRows,
    int removedNumbers,
    int usedAddNumbersHints,
    int usedLightbulbHints)
{
    public int Version { get; } = version;

    /// <summary>Every cell of the board, dead ones included, in reading order.</summary>
    public List<GameBoardNumber> GameBoardNumbers { get; } = gameBoardNumbers;

    public int GameStage { get; } = gameStage;

    public int GameScore { get; } = gameScore;

    public int AddNumbersHintCount { get; } = addNumbersHintCount;

    public bool BestScoreWasSet { get; } = bestScoreWasSet;

    /// <summary>The best score as it was before this game; 0 when there was none.</summary>
    public int BestScoreToBeat { get; init; }

    public bool IsReviveUsed { get; } = isReviveUsed;

    public int SuccessfulPairsSequenceLength { get; } = successfulPairsSequenceLength;

    /// <summary>Score that no tournament has confirmed yet.</summary>
    public int PendingTournamentDeltaGameScore { get; } = pendingTournamentDeltaGameScore;

    /// <summary>Seconds played.</summary>
    public double GameTime { get; } = gameTime;

    public int RemovedRows { get; } = removedRows;

    public int RemovedNumbers { get; } = removedNumbers;

    public int UsedAddNumbersHints { get; } = usedAddNumbersHints;

    public int UsedLightbulbHints { get; } = usedLightbulbHints;

    /// <summary>What the statistics know of this game; none when that is all of it.</summary>
    public GameProgress? Reported { get; init; }

    /// <summary>Whether both hold the same game at the same moment.</summary>
    public bool IsSameMomentAs(GameSave other) =>
        (GameTime, GameScore, GameStage, RemovedNumbers) == (other.GameTime, other.GameScore, other.GameStage, other.RemovedNumbers)
        && GameBoardNumbers.SequenceEqual(other.GameBoardNumbers);

    /// <summary>How far the game has come.</summary>
    public GameProgress GetProgress() => new(
        GameScore, GameStage, RemovedRows, RemovedNumbers, UsedAddNumbersHints, UsedLightbulbHints, GameTime);
}
