/*
 * Gives a caller one object from which to reach the framework's services, each behind a provider.
 * A caller first takes the provider it wants and then calls Provide on it for the service, so
 * holding a provider is separate from holding the service. The interface does not say when a
 * service is built.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Wallets;

namespace Kestrova.Nimbal.DI;

/// <summary>Hands out the framework's nine services.</summary>
public interface IApplicationModule
{
    IProvider<IInitializationService> GetInitializationServiceProvider();

    IProvider<IAuthorizationService> GetAuthorizationServiceProvider();

    IProvider<IUsersService> GetUsersServiceProvider();

    IProvider<IWalletsService> GetWalletsServiceProvider();

    IProvider<IGamesService> GetGameServiceProvider();

    IProvider<IDailyChallengesService> GetDailyChallengesServiceProvider();

    IProvider<ITournamentsService> GetTournamentsServiceProvider();

    IProvider<IInventoryService> GetInventoryServiceProvider();

    IProvider<ICatalogService> GetCatalogServiceProvider();
}
