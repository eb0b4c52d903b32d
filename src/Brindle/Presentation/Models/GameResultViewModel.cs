/*
 * Joins a GameResult with both players and the lobby flag; the properties read through to Result
 * at each call and store nothing themselves.
 */
using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Common.Presentation.Models;

/// <summary>The finished game as the result screens show it.</summary>
public sealed record GameResultViewModel(GameResult Result, BrindlePlayer MainPlayer, BrindlePlayer OpponentPlayer, bool IsLobbyGame)
{
    public float WinScoreMultiplier => Result.OnWinScoreMultiplier;

    /// <summary>
    /// Comes from FinalGameScore, whereas MainPlayerGameScore reads GameScore; the two are not
    /// interchangeable.
    /// </summary>
    public int MainPlayerFinalScore => Result.FinalGameScore;

    public bool IsMainPlayerWins => Result.IsWin;

    public int MainPlayerGameScore => Result.GameScore;

    public int TotalRounds => Result.TotalRouns;

    public int RoundsWon => Result.RoundsWon;

    public TimeSpan GameDuration => Result.GameDuration;
}
