namespace Kestrova.Common.Domain.Entities;

/// <summary>All months are there.</summary>
/// <param name="MonthsToReward">Those with every day done, whose cups still wait for the player.</param>
public sealed record OnDailyChallengesInitializedEventArgs(
    List<DailyChallengesMonthlySummary> AllMonths,
    List<DailyChallengesMonthlySummary> MonthsToReward);
