namespace Kestrova.Nimbal.Features.DailyChallenges;

/// <summary>How far the puzzle of one day got; a progress of 100 means that it is completed.</summary>
public readonly record struct SaveDailyChallengeResultArgs(DateTime Day, int Progress, string GameId, string GameSaveData);
