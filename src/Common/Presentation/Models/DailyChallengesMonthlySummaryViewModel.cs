namespace Kestrova.Common.Presentation.Models;

/// <summary>A month and how much of it is done.</summary>
/// <param name="PrizePath">The picture of its cup.</param>
public sealed record DailyChallengesMonthlySummaryViewModel(DateTime Id, int DaysCompleted, int TotalDays, string PrizePath);
