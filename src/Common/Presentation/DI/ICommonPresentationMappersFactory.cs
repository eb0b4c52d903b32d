using Kestrova.Common.Presentation.Mappers;
using Kestrova.Common.Presentation.Mappers.Generic;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes what turns the shared entities into view models, a new one on each call.</summary>
public interface ICommonPresentationMappersFactory
{
    IInitializationProgressMapper CreateInitializationProgressMapper();

    IIllustrationViewModelMapper CreateIllustrationViewModelMapper();

    IDailyChallengesAnnualSummaryViewModelMapper CreateDailyChallengesAnnualSummaryViewModelMapper();

    IDailyChallengesMonthlySummaryViewModelMapper CreateDailyChallengesMonthlySummaryViewModelMapper();

    IDailyChallengesPrizeImagePathMapper CreateDailyChallengesPrizeImagePathMapper();
}
