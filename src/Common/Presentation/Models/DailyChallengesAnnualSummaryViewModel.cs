namespace Kestrova.Common.Presentation.Models;

/// <summary>The months of one year, the newest first.</summary>
public sealed record DailyChallengesAnnualSummaryViewModel(int Year, List<DailyChallengesMonthlySummaryViewModel> Months);
