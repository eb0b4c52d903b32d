/*
 * Wires up the games service from the database, the client gateway, the local game repositories
 * and the statistics use cases of the users domain. The constructor puts the factory delegate into
 * a single-instance provider, which the getter then returns.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Domain.Users.DI;

namespace Kestrova.Nimbal.Features.Games.DI;

/// <summary>Hands out the games service.</summary>
public interface IGamesFeatureModule
{
    IProvider<IGamesService> GetGameServiceProvider();
}

/// <inheritdoc cref="IGamesFeatureModule"/>
public sealed class GamesFeatureModule : IGamesFeatureModule
{
    private readonly SingleInstanceProvider<IGamesService> _gamesServiceProvider;

    public GamesFeatureModule(
        IDatabaseCoreModule databaseCoreModule,
        IClientDataModule clientDataModule,
        ILocalGamesDataModule localGamesDataModule,
        IUsersDomainModule usersDomainModule)
    {
        // Saves and results come from the local games module, but applying, pushing and resetting
        // statistics belongs to the users domain. The database is passed in so that the service
        // can group statistics updates, and the writes of its callers, in one transaction.
        _gamesServiceProvider = new(() => new GamesService(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            clientDataModule.GetClientGatewayProvider().Provide(),
            localGamesDataModule.GetLocalGameSavesRepositoryProvider().Provide(),
            localGamesDataModule.GetGameResultsRepositoryProvider().Provide(),
            usersDomainModule.GetApplyClientGameStatisticsUseCaseProvider().Provide(),
            usersDomainModule.GetPushClientGameStatisticsUseCaseProvider().Provide(),
            usersDomainModule.GetResetUserGameStatisticsUseCaseProvider().Provide()));
    }

    public IProvider<IGamesService> GetGameServiceProvider() => _gamesServiceProvider;
}
