namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>What each calendar month of daily challenges rewards.</summary>
public sealed record DailyChallengesConfigurationAsset(IReadOnlyList<DailyChallengesMonthConfiguration> Months)
{
    public const int MonthsTotal = 12;
}

public sealed record DailyChallengesMonthConfiguration(int MonthId, string RewardCatalogItemId);
