namespace Kestrova.Zandle.Presentation.Models;

/// <summary>A move that earned points. A longer run of good pairs raises the pitch of its sound.</summary>
public sealed record EarnedScoreArgsViewModel(
    GameBoardNumberViewModel? FirstNumber,
    GameBoardNumberViewModel? SecondNumber,
    int EarnedScore,
    int SuccessfulPairsSequenceLength,
    bool RowsRemoved);
