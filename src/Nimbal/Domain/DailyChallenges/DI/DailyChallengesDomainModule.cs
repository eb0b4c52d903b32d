/*
 * Assembles the daily challenges' use cases from local, remote and inventory repositories. Each
 * getter returns a new provider whose factory fetches its dependencies only when run, and use
 * cases that need others get them through this module's own getters. Pulls write through
 * PulledDcDays or PulledDcMonths, built by the two private helpers. The three push use cases are
 * held in fields and shared, while the rest are built anew by each run of a factory.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.DailyChallenges.Local.DI;
using Kestrova.Nimbal.Data.DailyChallenges.Remote.DI;
using Kestrova.Nimbal.Data.Inventory.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;

namespace Kestrova.Nimbal.Domain.DailyChallenges.DI;

/// <summary>Builds the daily challenges' use cases from the repositories.</summary>
public sealed class DailyChallengesDomainModule(
    IDatabaseCoreModule database,
    ILocalDailyChallengesDataModule local,
    IRemoteDailyChallengesDataModule remote,
    ILocalInventoryDataModule localInventory,
    IInventoryDomainModule inventoryDomain)
    : IDailyChallengesDomainModule
{
    /// <summary>
    /// Filled on first use and then reused, so that all callers of one module push through the same
    /// instance. Any state that a push keeps between calls would be split if each caller had its
    /// own.
    /// </summary>
    private IPushDcDaysResultsUseCase? _pushDaysResults;
    private IPushDcGameSavesUseCase? _pushGameSaves;
    private IPushDcMonthsSummariesUseCase? _pushMonthsSummaries;

    /// <summary>
    /// Reading the summaries also needs the pull of all months, which comes from the getter below.
    /// The empty summary factory is passed twice, once directly and once inside the factory that
    /// starts from a local entity.
    /// </summary>
    public IProvider<IGetDcMonthsSummariesUseCase> GetGetDcMonthsSummariesUseCaseProvider() =>
        new Provider<IGetDcMonthsSummariesUseCase>(() => new GetDcMonthsSummariesUseCase(
            local.GetDcMonthsRepositortyProvider().Provide(),
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            GetPullDcMonthsSummariesUseCaseProvider().Provide(),
            new EmptyDcMonthSummaryFactory(),
            new DcMonthSummaryFromLocalEntityFactory(new EmptyDcMonthSummaryFactory())));

    /// <summary>
    /// Has the same parts as the getter for all months, except that it takes the pull of a single
    /// month.
    /// </summary>
    public IProvider<IGetDcMonthSummaryUseCase> GetGetDcMonthSummaryUseCaseProvider() =>
        new Provider<IGetDcMonthSummaryUseCase>(() => new GetDcMonthSummaryUseCase(
            local.GetDcMonthsRepositortyProvider().Provide(),
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            GetPullDcMonthSummaryUseCaseProvider().Provide(),
            new EmptyDcMonthSummaryFactory(),
            new DcMonthSummaryFromLocalEntityFactory(new EmptyDcMonthSummaryFactory())));

    public IProvider<IPullDcDayResultUseCase> GetPullDcDayResultUseCaseProvider() =>
        new Provider<IPullDcDayResultUseCase>(() => new PullDcDayResultUseCase(
            CreatePulledDays(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    /// <summary>
    /// Unlike the pull of a single day, this one also takes the months' count, which is built from
    /// the local days and months.
    /// </summary>
    public IProvider<IPullDcDaysResultsUseCase> GetPullDcDaysResultsUseCaseProvider() =>
        new Provider<IPullDcDaysResultsUseCase>(() => new PullDcDaysResultsUseCase(
            CreatePulledDays(),
            GetDcMonthsCountProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide()));

    /// <summary>
    /// The pull of one month includes the pull of days' results, so its chain reaches the remote
    /// days as well as the remote summaries.
    /// </summary>
    public IProvider<IPullDcMonthSummaryUseCase> GetPullDcMonthSummaryUseCaseProvider() =>
        new Provider<IPullDcMonthSummaryUseCase>(() => new PullDcMonthSummaryUseCase(
            CreatePulledMonths(),
            GetPullDcDaysResultsUseCaseProvider().Provide(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide()));

    /// <summary>
    /// Takes no pull of days, unlike the pull of a single month.
    /// </summary>
    public IProvider<IPullDcMonthsSummariesUseCase> GetPullDcMonthsSummariesUseCaseProvider() =>
        new Provider<IPullDcMonthsSummariesUseCase>(() => new PullDcMonthsSummariesUseCase(
            CreatePulledMonths(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide()));

    /// <summary>
    /// The ??= stands inside the factory, so each new provider still hands out the instance in the
    /// field. The push also gets PulledDcDays, the same kind of writer that the pulls use.
    /// </summary>
    public IProvider<IPushDcDaysResultsUseCase> GetPushDcDaysResultsUseCaseProvider() =>
        new Provider<IPushDcDaysResultsUseCase>(() => _pushDaysResults ??= new PushDcDaysResultsUseCase(
            local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide(),
            CreatePulledDays()));

    /// <summary>
    /// Game saves are pushed to the remote repository of day results, not to one of their own; only
    /// the local side has a separate repository.
    /// </summary>
    public IProvider<IPushDcGameSavesUseCase> GetPushDcGameSavesUseCaseProvider() =>
        new Provider<IPushDcGameSavesUseCase>(() => _pushGameSaves ??= new PushDcGameSavesUseCase(
            local.GetLocalDcGameSavesRepositoryProvider().Provide(),
            remote.GetRemoteDcDayResultsRepositoryProvider().Provide(),
            CreatePulledDays()));

    /// <summary>
    /// Takes the pull of days' results where the other two pushes take PulledDcDays.
    /// </summary>
    public IProvider<IPushDcMonthsSummariesUseCase> GetPushDcMonthsSummariesUseCaseProvider() =>
        new Provider<IPushDcMonthsSummariesUseCase>(() => _pushMonthsSummaries ??= new PushDcMonthsSummariesUseCase(
            local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
            remote.GetRemoteDcMonthsSummariesRepositoryProvider().Provide(),
            GetPullDcDaysResultsUseCaseProvider().Provide()));

    public IProvider<DcMonthsCount> GetDcMonthsCountProvider() => new Provider<DcMonthsCount>(() => new(
        local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
        local.GetLocalDcMonthsResultsRepositoryProvider().Provide()));

    /// <summary>
    /// Joins months, rewards and inventory: it reads the local items and adds new ones through the
    /// inventory's own use case. This is why the module depends on the inventory at all.
    /// </summary>
    public IProvider<DcCups> GetDcCupsProvider() => new Provider<DcCups>(() => new(
        local.GetDcMonthsRepositortyProvider().Provide(),
        local.GetLocalDcUsersMonthsRewardsRepositoryProvider().Provide(),
        localInventory.GetLocalInventoryItemsRepositoryProvider().Provide(),
        inventoryDomain.GetAddInventoryItemUseCaseProvider().Provide()));

    /// <summary>
    /// Gets the database itself besides the two repositories, covering both the results and the
    /// game saves of days.
    /// </summary>
    private PulledDcDays CreatePulledDays() => new(
        database.GetDatabaseProvider().Provide(),
        local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
        local.GetLocalDcGameSavesRepositoryProvider().Provide());

    /// <summary>
    /// Brings the cups along, so every use case that stores pulled months also depends on the
    /// inventory modules.
    /// </summary>
    private PulledDcMonths CreatePulledMonths() => new(
        database.GetDatabaseProvider().Provide(),
        local.GetLocalDcMonthsResultsRepositoryProvider().Provide(),
        local.GetLocalDcUsersMonthsRewardsRepositoryProvider().Provide(),
        GetDcCupsProvider().Provide());
}
