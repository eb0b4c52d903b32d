/*
 * Gives the process one shared entry object and passes each request for a service on to the
 * application module. GetInstance creates the object with a new ApplicationModule on first use and
 * returns it until Release clears it. The getters keep nothing themselves: each call asks the
 * module for a provider and that provider for the service, so whether two calls share a service is
 * up to the provider.
 */
using Kestrova.Nimbal.DI;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Wallets;

namespace Kestrova.Nimbal;

/// <summary>The one entry to the back-end framework; its parts are made when they are first asked for.</summary>
public sealed class NimbalApplication : INimbalApplication
{
    /// <summary>
    /// Guards s_instance; both GetInstance and Release take it.
    /// </summary>
    private static readonly Lock s_syncRoot = new();
    private static INimbalApplication? s_instance;

    private readonly IApplicationModule _applicationModule;

    internal NimbalApplication(IApplicationModule applicationModule) => _applicationModule = applicationModule;

    public static INimbalApplication GetInstance()
    {
        // Without the lock two threads could both find null and build two modules.
        lock (s_syncRoot)
            return s_instance ??= new NimbalApplication(new ApplicationModule());
    }

    /// <summary>Lets a next game in the same process, such as the next test, begin with a framework of its own.</summary>
    internal static void Release()
    {
        // Clears just the shared reference: whoever still holds the old object goes on using its
        // module, and the next GetInstance builds a new one.
        lock (s_syncRoot)
            s_instance = null;
    }

    public Task Initialize(ConfigurationArgs configuration) => GetInitializationService().Initialize(configuration);

    public IInitializationService GetInitializationService() =>
        _applicationModule.GetInitializationServiceProvider().Provide();

    public IAuthorizationService GetAuthorizationService() => _applicationModule.GetAuthorizationServiceProvider().Provide();

    public IUsersService GetUsersService() => _applicationModule.GetUsersServiceProvider().Provide();

    public IWalletsService GetWalletsService() => _applicationModule.GetWalletsServiceProvider().Provide();

    public IGamesService GetGamesService() => _applicationModule.GetGameServiceProvider().Provide();

    public IDailyChallengesService GetDailyChallengesService() =>
        _applicationModule.GetDailyChallengesServiceProvider().Provide();

    public ITournamentsService GetTournamentsService() => _applicationModule.GetTournamentsServiceProvider().Provide();

    public IInventoryService GetInventoryService() => _applicationModule.GetInventoryServiceProvider().Provide();

    public ICatalogService GetCatalogService() => _applicationModule.GetCatalogServiceProvider().Provide();
}
