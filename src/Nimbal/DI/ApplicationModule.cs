using Kestrova.Engine;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Data.Authorization.DI;
using Kestrova.Nimbal.Data.Catalog.DI;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Currencies.DI;
using Kestrova.Nimbal.Data.DailyChallenges.Local.DI;
using Kestrova.Nimbal.Data.DailyChallenges.Remote.DI;
using Kestrova.Nimbal.Data.Facebook.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Google.DI;
using Kestrova.Nimbal.Data.Inventory.DI;
using Kestrova.Nimbal.Data.SharedPreferences.DI;
using Kestrova.Nimbal.Data.Tournaments.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.DailyChallenges.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;
using Kestrova.Nimbal.Domain.Tournaments.DI;
using Kestrova.Nimbal.Domain.Users.DI;
using Kestrova.Nimbal.Domain.Wallets.DI;
using Kestrova.Nimbal.Features.Authorization;
using Kestrova.Nimbal.Features.Authorization.DI;
using Kestrova.Nimbal.Features.Catalog;
using Kestrova.Nimbal.Features.Catalog.DI;
using Kestrova.Nimbal.Features.DailyChallenges;
using Kestrova.Nimbal.Features.DailyChallenges.DI;
using Kestrova.Nimbal.Features.Games;
using Kestrova.Nimbal.Features.Games.DI;
using Kestrova.Nimbal.Features.Initialization;
using Kestrova.Nimbal.Features.Initialization.DI;
using Kestrova.Nimbal.Features.Inventory;
using Kestrova.Nimbal.Features.Inventory.DI;
using Kestrova.Nimbal.Features.Tournaments;
using Kestrova.Nimbal.Features.Tournaments.DI;
using Kestrova.Nimbal.Features.Users;
using Kestrova.Nimbal.Features.Users.DI;
using Kestrova.Nimbal.Features.Wallets;
using Kestrova.Nimbal.Features.Wallets.DI;
using Kestrova.SQLite;

namespace Kestrova.Nimbal.DI;

/// <summary>Wires the framework: core, then data, then domain, then features. Nothing is opened yet.</summary>
public sealed class ApplicationModule : IApplicationModule
{
    internal const string DatabasePath = "Nimbal/Database/NimbalSqlDatabase";

    private readonly InitializationFeatureModule _initializationFeatureModule;
    private readonly UsersFeatureModule _usersFeatureModule;
    private readonly GamesFeatureModule _gameFeatureModule;
    private readonly AuthorizationFeatureModule _authorizationFeatureModule;
    private readonly WalletsFeatureModule _walletsFeatureModule;
    private readonly DailyChallengesFeatureModule _dailyChallengesFeatureModule;
    private readonly TournamentsFeatureModule _tournamentsFeatureModule;
    private readonly InventoryFeatureModule _inventoryFeatureModule;
    private readonly CatalogFeatureModule _catalogFeatureModule;

    public ApplicationModule()
    {
        // A new player's database is empty; the migrations fill it.
        Resources.Register(DatabasePath, () => new DatabaseAsset("NimbalSqlDatabase", []));
        ConfigurationAssets.Register();

        var cloud = new CloudCoreModule();
        var database = new DatabaseCoreModule(DatabasePath);
        Database = database;

        var authorization = new AuthorizationDataModule(cloud);
        var client = new ClientDataModule(database);
        var games = new LocalGamesDataModule(database);
        var currencies = new LocalCurrenciesDataModule(database);
        var catalog = new LocalCatalogDataModule(database);
        var sharedPreferences = new SharedPreferencesDataModule(database);
        var users = new UsersDataModule();
        var localUsers = new LocalUsersDataModule(database);
        var remoteUsers = new RemoteUsersDataModule(cloud);
        var facebook = new FacebookDataModule();
        var google = new GoogleDataModule();
        var localWallets = new LocalWalletsDataModule(database);
        var remoteWallets = new RemoteWalletsDataModule(cloud);
        var localDailyChallenges = new LocalDailyChallengesDataModule(database);
        var remoteDailyChallenges = new RemoteDailyChallengesDataModule(cloud);
        var localInventory = new LocalInventoryDataModule(database);
        var remoteInventory = new RemoteInventoryDataModule(cloud);
        var localTournaments = new LocalTournamentsDataModule(database);
        var remoteTournaments = new RemoteTournamentsDataModule(cloud);

        var inventoryDomain = new InventoryDomainModule(catalog, localInventory, remoteInventory);
        var dailyChallengesDomain = new DailyChallengesDomainModule(
            database, localDailyChallenges, remoteDailyChallenges, localInventory, inventoryDomain);
        var usersDomain = new UsersDomainModule(
            database, games, localUsers, remoteUsers, localWallets, remoteWallets, localTournaments, remoteTournaments);
        var walletsDomain = new WalletsDomainModule(localWallets);
        var tournamentsDomain = new TournamentsDomainModule(
            database, client, users, games, localUsers, localTournaments, remoteTournaments,
            remoteInventory, remoteWallets, inventoryDomain, usersDomain);

        _usersFeatureModule = new(database, client, games, localUsers, remoteUsers, usersDomain);
        _gameFeatureModule = new(database, client, games, usersDomain);
        _authorizationFeatureModule = new(
            database, authorization, client, games, users, localUsers, remoteUsers, currencies, facebook, google, localWallets,
            localTournaments, usersDomain, inventoryDomain, dailyChallengesDomain, tournamentsDomain);
        _initializationFeatureModule = new(cloud, database, users, sharedPreferences, _authorizationFeatureModule);
        _walletsFeatureModule = new(database, sharedPreferences, client, localWallets, remoteWallets, walletsDomain, usersDomain);
        _dailyChallengesFeatureModule = new(
            database, client, localDailyChallenges, dailyChallengesDomain, inventoryDomain);
        _tournamentsFeatureModule = new(
            database, client, games, localTournaments, tournamentsDomain);
        _inventoryFeatureModule = new(client, localInventory, inventoryDomain);
        _catalogFeatureModule = new(catalog);
    }

    internal IDatabaseCoreModule Database { get; }

    public IProvider<IInitializationService> GetInitializationServiceProvider() =>
        _initializationFeatureModule.GetInitializationServiceProvider();

    public IProvider<IAuthorizationService> GetAuthorizationServiceProvider() =>
        _authorizationFeatureModule.GetAuthorizationServiceProvider();

    public IProvider<IUsersService> GetUsersServiceProvider() => _usersFeatureModule.GetUsersServiceProvider();

    public IProvider<IWalletsService> GetWalletsServiceProvider() => _walletsFeatureModule.GetWalletsServiceProvider();

    public IProvider<IGamesService> GetGameServiceProvider() => _gameFeatureModule.GetGameServiceProvider();

    public IProvider<IDailyChallengesService> GetDailyChallengesServiceProvider() =>
        _dailyChallengesFeatureModule.GetDailyChallengesServiceProvider();

    public IProvider<ITournamentsService> GetTournamentsServiceProvider() =>
        _tournamentsFeatureModule.GetTournamentsServiceProvider();

    public IProvider<IInventoryService> GetInventoryServiceProvider() => _inventoryFeatureModule.GetInventoryServiceProvider();

    public IProvider<ICatalogService> GetCatalogServiceProvider() => _catalogFeatureModule.GetCatalogServiceProvider();
}
