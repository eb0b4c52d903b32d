/*
 * Wires the start-up service together from the other modules. The provider field holds the
 * factory, which takes the managers, the database and the authorization service from their modules
 * and builds the seven configuration gateways around them. Six gateways get the database and the
 * preferences; the one for users gets the attributes generator instead, as it stores no rows.
 * Callers take the provider, then the service, and start the work with Initialize.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.SharedPreferences;
using Kestrova.Nimbal.Data.SharedPreferences.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Features.Authorization.DI;

namespace Kestrova.Nimbal.Features.Initialization.DI;

/// <summary>Hands out the one start-up service.</summary>
public interface IInitializationFeatureModule
{
    IProvider<IInitializationService> GetInitializationServiceProvider();
}

/// <inheritdoc cref="IInitializationFeatureModule"/>
public sealed class InitializationFeatureModule(
    ICloudCoreModule cloudCoreModule,
    IDatabaseCoreModule databaseCoreModule,
    IUsersDataModule usersDataModule,
    ISharedPreferencesDataModule sharedPreferencesDataModule,
    IAuthorizationFeatureModule authorizationFeatureModule)
    : IInitializationFeatureModule
{
    /// <summary>
    /// The factory reads the constructor's parameters when it runs, so the modules have to be able
    /// to provide their parts by then.
    /// </summary>
    private readonly SingleInstanceProvider<IInitializationService> _serviceProvider = new(() =>
    {
        // Fetched once here, so the six gateways write through the same database object.
        var database = databaseCoreModule.GetDatabaseProvider().Provide();
        return new InitializationService(
            databaseCoreModule.GetDatabaseManagerProvider().Provide(),
            cloudCoreModule.GetCloudManagerProvider().Provide(),
            new UsersConfigurationGateway(usersDataModule.GetUsersAttributesGeneratorGatewayProvider().Provide()),
            new GamePropertiesConfigurationGateway(
                database, Preferences(), new PropertyTypeEntryIdMapper(), new PropertyUpdateMethodEntryIdMapper()),
            new GamesConfigurationGateway(database, Preferences()),
            new CurrenciesConfigurationGateway(database, Preferences()),
            new CatalogConfigurationGateway(database, Preferences()),
            new DailyChallengesConfigurationGateway(database, Preferences()),
            new TournamentsConfigurationGateway(
                database, Preferences(), new RewardTypeEntryIdMapper(), new TournamentLeaderboardSortingOrderEntryIdMapper()),
            authorizationFeatureModule.GetAuthorizationServiceProvider().Provide());

        // A local function, so it can stand after the return. It asks the module again for each
        // gateway; the gateways' different note keys keep their hashes apart in a shared store.
        ISharedPreferencesGateway Preferences() =>
            sharedPreferencesDataModule.GetSharedPreferencesGatewayProvider().Provide();
    });

    /// <summary>
    /// Hands out the same provider on each call.
    /// </summary>
    public IProvider<IInitializationService> GetInitializationServiceProvider() => _serviceProvider;
}
