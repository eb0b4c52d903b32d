/*
 * Gives access to the daily challenge operations through providers, so a caller asks for a
 * provider first and for the object second. The shared pushes matter because each push use case
 * shown here keeps its queue in an instance field: two instances would have two queues, and their
 * runs would not wait for each other.
 */
using Kestrova.Nimbal.Core;

namespace Kestrova.Nimbal.Domain.DailyChallenges.DI;

/// <summary>Hands out a new use case at every request, but always the same pushes, so that none overtakes another.</summary>
public interface IDailyChallengesDomainModule
{
    IProvider<IGetDcMonthsSummariesUseCase> GetGetDcMonthsSummariesUseCaseProvider();

    IProvider<IGetDcMonthSummaryUseCase> GetGetDcMonthSummaryUseCaseProvider();

    IProvider<IPullDcDayResultUseCase> GetPullDcDayResultUseCaseProvider();

    IProvider<IPullDcDaysResultsUseCase> GetPullDcDaysResultsUseCaseProvider();

    IProvider<IPullDcMonthSummaryUseCase> GetPullDcMonthSummaryUseCaseProvider();

    IProvider<IPullDcMonthsSummariesUseCase> GetPullDcMonthsSummariesUseCaseProvider();

    IProvider<IPushDcDaysResultsUseCase> GetPushDcDaysResultsUseCaseProvider();

    IProvider<IPushDcGameSavesUseCase> GetPushDcGameSavesUseCaseProvider();

    IProvider<IPushDcMonthsSummariesUseCase> GetPushDcMonthsSummariesUseCaseProvider();

    IProvider<DcMonthsCount> GetDcMonthsCountProvider();

    IProvider<DcCups> GetDcCupsProvider();
}
