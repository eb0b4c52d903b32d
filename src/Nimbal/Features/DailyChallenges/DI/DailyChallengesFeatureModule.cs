/*
 * Wires up the daily-challenges service from the database, the client gateway, the local
 * repositories and the domain's use cases. One factory delegate gathers them all, and the getter
 * returns the provider that holds it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.DailyChallenges.Local.DI;
using Kestrova.Nimbal.Domain.DailyChallenges.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;

namespace Kestrova.Nimbal.Features.DailyChallenges.DI;

/// <summary>Builds the daily-challenges service at its first request.</summary>
public sealed class DailyChallengesFeatureModule(
    IDatabaseCoreModule database,
    IClientDataModule client,
    ILocalDailyChallengesDataModule local,
    IDailyChallengesDomainModule domain,
    IInventoryDomainModule inventoryDomain)
    : IDailyChallengesFeatureModule
{
    /// <summary>
    /// The local repositories and the database go in together because the service groups its writes
    /// to several of them in one transaction. The inventory push comes from another domain module
    /// than the rest: taking a month's reward pushes the inventory as well as the months'
    /// summaries.
    /// </summary>
    private readonly SingleInstanceProvider<IDailyChallengesService> _service = new(() => new DailyChallengesService(
        database.GetDatabaseProvider().Provide(),
        client.GetClientGatewayProvider().Provide(),
        local.GetLocalDcGameSavesRepositoryProvider().Provide(),
        local.GetLocalDcDaysResultsRepositoryProvider().Provide(),
        local.GetLocalDcUsersMonthsRewardsRepositoryProvider().Provide(),
        local.GetLocalDcMonthsSummariesRepositoryProvider().Provide(),
        domain.GetDcMonthsCountProvider().Provide(),
        domain.GetDcCupsProvider().Provide(),
        domain.GetGetDcMonthsSummariesUseCaseProvider().Provide(),
        domain.GetGetDcMonthSummaryUseCaseProvider().Provide(),
        domain.GetPullDcDaysResultsUseCaseProvider().Provide(),
        domain.GetPullDcDayResultUseCaseProvider().Provide(),
        domain.GetPushDcMonthsSummariesUseCaseProvider().Provide(),
        domain.GetPushDcDaysResultsUseCaseProvider().Provide(),
        domain.GetPushDcGameSavesUseCaseProvider().Provide(),
        inventoryDomain.GetPushInventoryUseCaseProvider().Provide()));

    /// <summary>
    /// Callers get the provider, so asking the module for it does not yet ask for the service.
    /// </summary>
    public IProvider<IDailyChallengesService> GetDailyChallengesServiceProvider() => _service;
}
