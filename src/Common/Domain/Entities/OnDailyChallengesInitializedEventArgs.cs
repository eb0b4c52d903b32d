namespace Kestrova.Common.Domain.Entities;

/// <summary>All months are there, and those whose cups the player has just been given.</summary>
public sealed record OnDailyChallengesInitializedEventArgs(
    List<DailyChallengesMonthlySummary> AllMonths,
    List<DailyChallengesMonthlySummary> RewardedMonths);
