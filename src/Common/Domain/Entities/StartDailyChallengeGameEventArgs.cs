namespace Kestrova.Common.Domain.Entities;

/// <summary>A day's game may start.</summary>
/// <param name="GameProperties">What the game needs to know of the day.</param>
public sealed record StartDailyChallengeGameEventArgs<TDCGameProperties>(DailyChallengeDay Day, TDCGameProperties GameProperties);
