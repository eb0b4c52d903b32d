/*
 * Wires up the framework's modules by hand and offers the resulting services as one player's
 * device. The constructor builds data modules first, then the domain modules that combine them,
 * then one feature module per service, and at last calls Configure to set up the database. One
 * database module and one cloud module are shared throughout, so the services work on the same
 * local data and the same cloud.
 */
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Authorization.DI;
using Kestrova.Nimbal.Data.Catalog.DI;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Currencies.DI;
using Kestrova.Nimbal.Data.Currencies.Local;
using Kestrova.Nimbal.Data.Facebook.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Google.DI;
using Kestrova.Nimbal.Data.Inventory.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;
using Kestrova.Nimbal.Domain.Users.DI;
using Kestrova.Nimbal.Domain.Wallets.DI;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Authorization.DI;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.Catalog.DI;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Games.DI;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Inventory.DI;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Users.DI;
using Kestrova.Nimbal.Features.Wallets;
using Kestrova.Nimbal.Features.Wallets.DI;

namespace Kestrova.Nimbal.Tests.Accounts;

/// <summary>The framework on one player's device, from its database file to its services.</summary>
internal sealed class Player
{
    /// <summary>
    /// Kept as a field because Configure and Database need the very module that the services were
    /// built on; a second one would not be tied to them.
    /// </summary>
    private readonly DatabaseCoreModule _databaseCoreModule = new(Household.DatabasePath);
    /// <summary>
    /// Handed to the authorization feature and configured afterwards, so both steps have to use
    /// this one instance.
    /// </summary>
    private readonly UsersDataModule _usersDataModule = new();

    public Player()
    {
        // Passed to authorization and to the remote users, wallets and inventory modules, so that
        // they share one way to the cloud.
        var cloudCoreModule = new CloudCoreModule();
        var authorizationDataModule = new AuthorizationDataModule(cloudCoreModule);
        var clientDataModule = new ClientDataModule(_databaseCoreModule);
        var localGamesDataModule = new LocalGamesDataModule(_databaseCoreModule);
        var localCatalogDataModule = new LocalCatalogDataModule(_databaseCoreModule);
        var localUsersDataModule = new LocalUsersDataModule(_databaseCoreModule);
        var remoteUsersDataModule = new RemoteUsersDataModule(cloudCoreModule);
        var localWalletsDataModule = new LocalWalletsDataModule(_databaseCoreModule);
        var remoteWalletsDataModule = new RemoteWalletsDataModule(cloudCoreModule);
        var localInventoryDataModule = new LocalInventoryDataModule(_databaseCoreModule);
        // Joins the catalog with the local and the remote inventory; the remote module is needed
        // nowhere else and is therefore created in place.
        var inventoryDomainModule = new InventoryDomainModule(
            localCatalogDataModule, localInventoryDataModule, new RemoteInventoryDataModule(cloudCoreModule));
        // Gets users and wallets in both their local and remote form, but games only locally.
        // Authorization, Games, Wallets and Users all receive this one instance.
        var usersDomainModule = new UsersDomainModule(
            localGamesDataModule, localUsersDataModule, remoteUsersDataModule, localWalletsDataModule, remoteWalletsDataModule);

        // The services are provided before Configure initializes the database, so creating them
        // must not depend on tables or configuration rows.
        Authorization = new AuthorizationFeatureModule(
            authorizationDataModule,
            clientDataModule,
            localGamesDataModule,
            _usersDataModule,
            localUsersDataModule,
            remoteUsersDataModule,
            new LocalCurrenciesDataModule(_databaseCoreModule),
            new FacebookDataModule(),
            new GoogleDataModule(),
            localWalletsDataModule,
            usersDomainModule).GetAuthorizationServiceProvider().Provide();
        Games = new GamesFeatureModule(clientDataModule, localGamesDataModule, usersDomainModule)
            .GetGameServiceProvider().Provide();
        Wallets = new WalletsFeatureModule(
            clientDataModule,
            localWalletsDataModule,
            remoteWalletsDataModule,
            new WalletsDomainModule(localWalletsDataModule),
            usersDomainModule).GetWalletsServiceProvider().Provide();
        Inventory = new InventoryFeatureModule(clientDataModule, localInventoryDataModule, inventoryDomainModule)
            .GetInventoryServiceProvider().Provide();
        // Takes only the local catalog module, so catalog look-ups involve no cloud module.
        Catalog = new CatalogFeatureModule(localCatalogDataModule).GetCatalogServiceProvider().Provide();
        Users = new UsersFeatureModule(
            _databaseCoreModule,
            clientDataModule,
            localGamesDataModule,
            localUsersDataModule,
            remoteUsersDataModule,
            usersDomainModule).GetUsersServiceProvider().Provide();
        // Has to stay behind the module set-up and ahead of any use of the services, which find
        // their configuration rows only after it.
        Configure();
    }

    public IAuthorizationService Authorization { get; }

    public IGamesService Games { get; }

    public IWalletsService Wallets { get; }

    public IInventoryService Inventory { get; }

    public ICatalogService Catalog { get; }

    public IUsersService Users { get; }

    /// <summary>
    /// Asks the shared module at each access and holds no reference of its own.
    /// </summary>
    public IDatabase Database => _databaseCoreModule.GetDatabaseProvider().Provide();

    /// <summary>
    /// Initialize comes first because the statements below it need an open database with its
    /// tables.
    /// </summary>
    private void Configure()
    {
        _databaseCoreModule.GetDatabaseManagerProvider().Provide().Initialize();
        // The three paths name test resources for generating user attributes; they must be set
        // before a new user is created.
        _usersDataModule.GetUsersAttributesGeneratorGatewayProvider().Provide()
            .SetGeneratorProperties(new("Test/names", "Test/prefixes", "Test/avatars"));
        // Runs for each new Player, so on a database file kept from before, the same statements
        // are executed again.
        foreach (var statement in Household.Configuration)
            Database.Execute(statement);
        // OR IGNORE leaves an existing row as it is, which lets a Player be created again on the
        // same file. The token is computed from the same id and the same 10 as the row, so a
        // change to one value must be made in both places.
        Database.Execute(
            "INSERT OR IGNORE INTO CURRENCIES VALUES('lightbulbs', 10, ?);",
            LocalCurrencyAuthenticator.CreateToken(new Currency("lightbulbs", 10)));
    }
}
