namespace Kestrova.Common.Domain.Entities;

/// <summary>Whether the player may begin the game that he asked for.</summary>
/// <param name="IsWinningScoreMultiplierAvailable">Whether he may first be offered the wheel that multiplies his score.</param>
/// <param name="Game">None when there is no such game.</param>
/// <param name="Running">Such a game that he has begun already and may go on with.</param>
public readonly record struct StartGameResult(
    bool IsSuccess, bool IsWinningScoreMultiplierAvailable, StartGameError Error, BrindleGame? Game, RunningGame? Running = null);
