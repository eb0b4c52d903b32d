namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The rules of one game: the board's width, the digits dealt, the pair sum and what everything scores.</summary>
public sealed class GameProperties(
    int boardColumnsCount,
    int boardMinNumber,
    int boardMaxNumber,
    int targetNumbersPairSum,
    int explodedNumberPointsCount,
    int addNumbersHintCount,
    int startBoardNumbersCount,
    int hintsCountForAds,
    int firstScoreMultiplier,
    int secondScoreMultiplier,
    int thirdScoreMultiplier,
    int rowScoreMultiplier,
    int stageScoreMultiplier,
    int scoreForRemainingAddHint,
    bool tutorialGame)
{
    public const int DefaultBoardColumnsCount = 9;
    public const int DefaultBoardMinNumber = 1;
    public const int DefaultBoardMaxNumber = 9;
    public const int DefaultTargetNumbersPairSum = 10;
    public const int DefaultExplodedNumberPointsCount = 1;
    public const int DefaultAddNumbersHintCount = 5;
    public const int DefaultStartBoardNumbersCount = 35;
    public const int DefaultHintsCountForAds = 3;
    public const int DefaultFirstScoreMultiplier = 1;
    public const int DefaultSecondScoreMultiplier = 2;
    public const int DefaultThirdScoreMultiplier = 4;
    public const int DefaultRowScoreMultiplier = 10;
    public const int DefaultStageScoreMultiplier = 150;
    public const int DefaultScoreForRemainingAddHint = 100;

    public static GameProperties Default => new(
        DefaultBoardColumnsCount,
        DefaultBoardMinNumber,
        DefaultBoardMaxNumber,
        DefaultTargetNumbersPairSum,
        DefaultExplodedNumberPointsCount,
        DefaultAddNumbersHintCount,
        DefaultStartBoardNumbersCount,
        DefaultHintsCountForAds,
        DefaultFirstScoreMultiplier,
        DefaultSecondScoreMultiplier,
        DefaultThirdScoreMultiplier,
        DefaultRowScoreMultiplier,
        DefaultStageScoreMultiplier,
        DefaultScoreForRemainingAddHint,
        tutorialGame: false);

    public static GameProperties None => new(0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, false) { IsNone = true };

    public int BoardColumnsCount { get; } = boardColumnsCount;

    public int BoardMinNumber { get; } = boardMinNumber;

    public int BoardMaxNumber { get; } = boardMaxNumber;

    public int TargetNumbersPairSum { get; } = targetNumbersPairSum;

    /// <summary>Points for each live cell that the bomb clears.</summary>
    public int ExplodedNumberPointsCount { get; } = explodedNumberPointsCount;

    /// <summary>Add-numbers uses granted at the start of a game and of each stage.</summary>
    public int AddNumbersHintCount { get; } = addNumbersHintCount;

    public int StartBoardNumbersCount { get; } = startBoardNumbersCount;

    /// <summary>Uses that one watched ad adds to a hint's balance.</summary>
    public int HintsCountForAds { get; } = hintsCountForAds;

    /// <summary>Points for a pair of neighbours.</summary>
    public int FirstScoreMultiplier { get; } = firstScoreMultiplier;

    /// <summary>Points for neighbours across a row end.</summary>
    public int SecondScoreMultiplier { get; } = secondScoreMultiplier;

    /// <summary>Points for a pair whose cells are apart.</summary>
    public int ThirdScoreMultiplier { get; } = thirdScoreMultiplier;

    public int RowScoreMultiplier { get; } = rowScoreMultiplier;

    public int StageScoreMultiplier { get; } = stageScoreMultiplier;

    public int ScoreForRemainingAddHint { get; } = scoreForRemainingAddHint;

    /// <summary>A practice game is neither saved nor recorded as a classic result.</summary>
    public bool IsPracticeGame { get; } = tutorialGame;

    public bool IsNone { get; private init; }
}
