using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.DailyChallenges.Local.DI;
using Kestrova.Nimbal.Data.DailyChallenges.Remote.DI;

namespace Kestrova.Nimbal.Domain.DailyChallenges.DI;

/// <summary>Builds the daily challenges' use cases from the repositories.</summary>
public sealed class DailyChallengesDomainModule(
    IDatabaseCoreModule database, ILocalDailyChallengesDataModule local, IRemoteDailyChallengesDataModule remote)
    : IDailyChallengesDomainModule
{
    public IProvider<IGetDcMonthsSummariesUseCase> GetGetDcMonthsSummariesUseCaseProvider() =>
        new Provider<IGetDcMonthsSummariesUseCase>(() => new GetDcMonthsSummariesUseCase(
            local.GetDcMonthsRepositortyProvider().Provide(),
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            GetPullDcMonthsSummariesUseCaseProvider().Provide(),
            new EmptyDcMonthSummaryFactory(),
            new DcMonthSummaryFromLocalEntityFactory(new EmptyDcMonthSummaryFactory())));

    public IProvider<IGetDcMonthSummaryUseCase> GetGetDcMonthSummaryUseCaseProvider() =>
        new Provider<IGetDcMonthSummaryUseCase>(() => new GetDcMonthSummaryUseCase(
            local.GetDcMonthsRepositortyProvider().Provide(),
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            GetPullDcMonthSummaryUseCaseProvider().Provide(),
            new EmptyDcMonthSummaryFactory(),
            new DcMonthSummaryFromLocalEntityFactory(new EmptyDcMonthSummaryFactory())));

    public IProvider<IPullDcDayResultUseCase> GetPullDcDayResultUseCaseProvider() =>
        new Provider<IPullDcDayResultUseCase>(() => new PullDcDayResultUseCase(
            database.GetDatabaseProvider().Provide(),
            local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
            local.GetLocalDcGameSavesRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    public IProvider<IPullDcDaysResultsUseCase> GetPullDcDaysResultsUseCaseProvider() =>
        new Provider<IPullDcDaysResultsUseCase>(() => new PullDcDaysResultsUseCase(
            database.GetDatabaseProvider().Provide(),
            local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
            local.GetLocalDcGameSavesRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    public IProvider<IPullDcMonthSummaryUseCase> GetPullDcMonthSummaryUseCaseProvider() =>
        new Provider<IPullDcMonthSummaryUseCase>(() => new PullDcMonthSummaryUseCase(
            local.GetLocalDcMonthsResultsRepositoryProvider().Provide(),
            local.GetLocalDcUsersMonthsRewardsRepositoryProvider().Provide(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide()));

    public IProvider<IPullDcMonthsSummariesUseCase> GetPullDcMonthsSummariesUseCaseProvider() =>
        new Provider<IPullDcMonthsSummariesUseCase>(() => new PullDcMonthsSummariesUseCase(
            database.GetDatabaseProvider().Provide(),
            local.GetLocalDcMonthsResultsRepositoryProvider().Provide(),
            local.GetLocalDcUsersMonthsRewardsRepositoryProvider().Provide(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide()));

    public IProvider<IPushDcDaysResultsUseCase> GetPushDcDaysResultsUseCaseProvider() =>
        new Provider<IPushDcDaysResultsUseCase>(() => new PushDcDaysResultsUseCase(
            local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    public IProvider<IPushDcGameSavesUseCase> GetPushDcGameSavesUseCaseProvider() =>
        new Provider<IPushDcGameSavesUseCase>(() => new PushDcGameSavesUseCase(
            local.GetLocalDcGameSavesRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    public IProvider<IPushDcMonthsSummariesUseCase> GetPushDcMonthsSummariesUseCaseProvider() =>
        new Provider<IPushDcMonthsSummariesUseCase>(() => new PushDcMonthsSummariesUseCase(
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide()));
}
