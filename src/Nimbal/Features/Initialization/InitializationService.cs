/*
 * Runs the start-up in four steps: database, configuration, local player, cloud. Initialize awaits
 * the configuration and the player but only sets the cloud off. Each step catches and logs its own
 * exceptions, so the next one runs even after a failure. Vacuum stands apart: it needs an open
 * database and lets its exceptions reach the caller.
 */
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Features.Authorization;

namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>Starts the framework step by step; each may fail without stopping the next.</summary>
public sealed class InitializationService(
    IDatabaseManager databaseManager,
    ICloudManager cloudManager,
    IUsersConfigurationGateway usersConfigurationGateway,
    IGamePropertiesConfigurationGateway gamePropertiesConfigurationGateway,
    IGamesConfigurationGateway gamesConfigurationGateway,
    ICurrenciesConfigurationGateway currenciesConfigurationGateway,
    ICatalogConfigurationGateway catalogConfigurationGateway,
    IDailyChallengesConfigurationGateway dailyChallengesConfigurationGateway,
    ITournamentsConfigurationGateway tournamentsConfigurationGateway,
    IAuthorizationService authorizationService)
    : IInitializationService
{
    /// <remarks>
    /// The player can be long into a game before the cloud answers: whatever they do must belong to somebody by then, and
    /// nobody waits for the cloud here. Signing in does.
    /// </remarks>
    public async Task Initialize(ConfigurationArgs args)
    {
        // Comes first because the configuration gateways write into this database.
        InitializeDatabase();
        await InitializeGameEnvironment(args);
        await InitializePlayer();
        // Not awaited, so Initialize can finish while the cloud is still starting; a finished
        // Initialize says nothing about the cloud.
        InitializeCloud().Forget();
    }

    public void Vacuum()
    {
        // Throws instead of logging, since a call before the database is open is the caller's
        // mistake.
        if (!databaseManager.IsInitialized())
            throw new InvalidOperationException("Call and await Initialization method first!");
        databaseManager.Vacuum();
    }

    private void InitializeDatabase()
    {
        try
        {
            // On a second Initialize the open database is kept and only a warning logged; the
            // later steps still run.
            if (databaseManager.IsInitialized())
            {
                NBLog.LogPublicWarning("Initialize database warning: database manager already initialized;");
                return;
            }

            databaseManager.Initialize();
            NBLog.LogPublicMessage("Database initialized!");
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Initialize database error: {exception}!");
        }
    }

    /// <summary>
    /// One try covers all seven assets, so the first failure skips those after it. If the
    /// currencies throw, users, properties and games are already done, while catalog, daily
    /// challenges and tournaments wait for another Initialize.
    /// </summary>
    private async Task InitializeGameEnvironment(ConfigurationArgs args)
    {
        try
        {
            // What others refer to comes first.
            await usersConfigurationGateway.SyncUsersConfiguration(args.UsersConfigurationAssetPath);
            await gamePropertiesConfigurationGateway.SyncGamePropertiesConfiguration(args.GamePropertiesConfigAssetPath);
            await gamesConfigurationGateway.SyncGameTypesConfiguration(args.GameTypesConfigAssetPath);
            await currenciesConfigurationGateway.SyncCurrenciesConfiguration(args.CurrenciesConfigAssetPath);
            await catalogConfigurationGateway.SyncCatalogConfiguration(args.CatalogConfigAssetPath);
            // Months name catalog items as rewards, so this follows the catalog.
            await dailyChallengesConfigurationGateway.SyncDailyChallengesConfiguration(args.DailyChallengesConfigAssetPath);
            // Last, because tournaments name games, game properties, catalog items and currencies.
            await tournamentsConfigurationGateway.SyncTournamentsConfiguration(args.TournamentsConfigAssetPath);
            NBLog.LogPublicMessage("Game environment initialized;");
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Game environment initialization error: {exception}!");
        }
    }

    /// <summary>
    /// Awaited before the cloud starts, so that there is a local player without any answer from it.
    /// </summary>
    private async Task InitializePlayer()
    {
        try
        {
            await authorizationService.AuthorizeLocally();
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Initialize player error: {exception}!");
        }
    }

    /// <summary>
    /// Nobody awaits this task, so its exceptions have to be caught and logged in here.
    /// </summary>
    private async Task InitializeCloud()
    {
        try
        {
            if (cloudManager.IsInitialized())
            {
                NBLog.LogPublicWarning("Initialize cloud warning: cloud manager already initialized;");
                return;
            }

            await cloudManager.Initialize();
            // Asked again because the cloud manager can return without an exception and still not
            // be initialized; the message tells the two apart.
            var isInitialized = cloudManager.IsInitialized() ? "true" : "false";
            NBLog.LogPublicMessage($"Cloud initialized (successfuly - {isInitialized});");
        }
        catch (Exception exception)
        {
            NBLog.LogPublicWarning($"Initialize cloud error: {exception}!");
        }
    }
}
