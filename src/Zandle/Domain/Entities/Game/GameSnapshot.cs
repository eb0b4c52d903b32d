using Kestrova.Zandle.Domain.Entities.Journey;

namespace Kestrova.Zandle.Domain.Entities.Game;

/// <summary>The picture of a game at one moment, for the screen.</summary>
public sealed class GameSnapshot(
    int boardColumnsCount,
    List<GameBoardNumber> boardNumbers,
    Pair<GameBoardNumber> selectedNumbers,
    Pair<GameBoardNumber> hintedNumbers,
    GameState state,
    GameMode mode,
    int stage,
    int score,
    GameResult result,
    GameHintAccountant addNumbersHintAccountant,
    GameHintAccountant lightbulbHintAccountant,
    GameHintAccountant undoHintAccountant,
    GameHintAccountant bombHintAccountant,
    GameHintAccountant swapHintAccountant,
    GameHintAccountant eraserHintAccountant,
    bool isDailyChallengeGame,
    int bestScore,
    bool hasBestScore,
    bool bestScoreWasSet,
    bool isRestoredGame,
    bool isJourneyGame,
    JourneyGameTarget? journeyGameTarget,
    List<GameBoardJourneyCrystal>? boardJourneyCrystals)
{
    public int BoardColumnsCount { get; } = boardColumnsCount;

    /// <summary>Copies of all cells, dead ones included, in reading order.</summary>
    public List<GameBoardNumber> BoardNumbers { get; } = boardNumbers;

    public Pair<GameBoardNumber> SelectedNumbers { get; } = selectedNumbers;

    public Pair<GameBoardNumber> HintedNumbers { get; } = hintedNumbers;

    public GameState State { get; } = state;

    public GameMode Mode { get; } = mode;

    public int Stage { get; } = stage;

    public int Score { get; } = score;

    public int BestScore { get; } = bestScore;

    /// <summary>This game's score is the best one, or there was none to beat.</summary>
    public bool BestScoreWasSet { get; } = bestScoreWasSet;

    /// <summary>There was a best score before this game.</summary>
    public bool HasBestScore { get; } = hasBestScore;

    public GameHintAccountant AddNumbersHintAccountant { get; } = addNumbersHintAccountant;

    public GameHintAccountant LightbulbHintAccountant { get; } = lightbulbHintAccountant;

    public GameHintAccountant UndoHintAccountant { get; } = undoHintAccountant;

    public GameHintAccountant BombHintAccountant { get; } = bombHintAccountant;

    public GameHintAccountant SwapHintAccountant { get; } = swapHintAccountant;

    public GameHintAccountant EraserHintAccountant { get; } = eraserHintAccountant;

    public GameResult Result { get; } = result;

    public bool IsDailyChallengeGame { get; } = isDailyChallengeGame;

    public bool IsRestoredGame { get; } = isRestoredGame;

    public bool IsJourneyGame { get; } = isJourneyGame;

    /// <summary>The journey level's target, and what is still to be done for it.</summary>
    public JourneyGameTarget? JourneyGameTarget { get; } = journeyGameTarget;

    /// <summary>The crystals on the board; none outside a crystals level.</summary>
    public List<GameBoardJourneyCrystal>? BoardJourneyCrystals { get; } = boardJourneyCrystals;
}
