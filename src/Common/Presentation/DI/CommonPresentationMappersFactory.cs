/*
 * Builds the mappers that turn shared entities into view models. Three of them form a chain: the
 * annual mapper uses the monthly one, which uses the one for prize image paths. Asking for the
 * annual mapper therefore makes three objects.
 */
using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Mappers.Generic;

namespace Kestrova.Common.Presentation.DI;

/// <inheritdoc />
public class CommonPresentationMappersFactory : ICommonPresentationMappersFactory
{
    public IInitializationProgressMapper CreateInitializationProgressMapper() => new InitializationProgressMapper();

    public IIllustrationViewModelMapper CreateIllustrationViewModelMapper() => new IllustrationViewModelMapper();

    public IDailyChallengesAnnualSummaryViewModelMapper CreateDailyChallengesAnnualSummaryViewModelMapper() =>
        new DailyChallengesAnnualSummaryViewModelMapper(CreateDailyChallengesMonthlySummaryViewModelMapper());

    public IDailyChallengesMonthlySummaryViewModelMapper CreateDailyChallengesMonthlySummaryViewModelMapper() =>
        new DailyChallengesMonthlySummaryViewModelMapper(CreateDailyChallengesPrizeImagePathMapper());

    public IDailyChallengesPrizeImagePathMapper CreateDailyChallengesPrizeImagePathMapper() => new DailyChallengesPrizeImagePathMapper();
}
