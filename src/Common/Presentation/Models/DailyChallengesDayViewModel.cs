namespace Kestrova.Common.Presentation.Models;

/// <summary>A day in the calendar.</summary>
/// <param name="Progress">0 to 1.</param>
public sealed record DailyChallengesDayViewModel(DateTime Id, float Progress, bool IsAvailable, bool IsCompleted);
