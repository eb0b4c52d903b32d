namespace Kestrova.Common.Domain.Entities;

/// <summary>A month of daily challenges and its cup.</summary>
/// <param name="Id">The month's first day.</param>
/// <param name="IsRewardTaken">The cup stands among the awards.</param>
/// <param name="IsRewardAvailable">Every day is done, and the cup still waits.</param>
public sealed record DailyChallengesMonthlySummary(
    DateTime Id,
    int DaysCompleted,
    int DaysInProgress,
    int TotalDays,
    NimbalCatalogItem Prize,
    bool IsRewardTaken,
    bool IsRewardAvailable)
{
    public static DailyChallengesMonthlySummary None =>
        new(DateTime.MinValue, 0, 0, 0, NimbalCatalogItem.None, false, false) { IsNone = true };

    public bool IsNone { get; private init; }
}
