/*
 * Wires up the authorization service from the gateways, repositories and use cases that the data
 * and domain modules hand out. The whole object graph is put together in one factory delegate,
 * held by a single-instance provider that the module's getter returns. The factory first fetches
 * what several objects share, then builds the client records, then the client sync, which takes
 * those records and the guest records. The service comes last, because it needs both of them and
 * the unsent records.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Authorization.DI;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Currencies.DI;
using Kestrova.Nimbal.Data.Facebook.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Google.DI;
using Kestrova.Nimbal.Data.Tournaments.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.DailyChallenges.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;
using Kestrova.Nimbal.Domain.Tournaments.DI;
using Kestrova.Nimbal.Domain.Users.DI;

namespace Kestrova.Nimbal.Features.Authorization.DI;

/// <summary>Hands out the authorization service.</summary>
public interface IAuthorizationFeatureModule
{
    IProvider<IAuthorizationService> GetAuthorizationServiceProvider();
}

/// <inheritdoc cref="IAuthorizationFeatureModule"/>
public sealed class AuthorizationFeatureModule(
    IDatabaseCoreModule databaseCoreModule,
    IAuthorizationDataModule authorizationDataModule,
    IClientDataModule clientDataModule,
    ILocalGamesDataModule localGamesDataModule,
    IUsersDataModule usersDataModule,
    ILocalUsersDataModule localUsersDataModule,
    IRemoteUsersDataModule remoteUsersDataModule,
    ILocalCurrenciesDataModule localCurrenciesDataModule,
    IFacebookDataModule facebookDataModule,
    IGoogleDataModule googleDataModule,
    ILocalWalletsDataModule localWalletsDataModule,
    ILocalTournamentsDataModule localTournamentsDataModule,
    IUsersDomainModule usersDomainModule,
    IInventoryDomainModule inventoryDomainModule,
    IDailyChallengesDomainModule dailyChallengesDomainModule,
    ITournamentsDomainModule tournamentsDomainModule) : IAuthorizationFeatureModule
{
    /// <summary>
    /// A field initializer can read the primary constructor's parameters but no instance members,
    /// so the factory works from the captured modules alone. A new dependency therefore has to come
    /// in as a constructor parameter.
    /// </summary>
    private readonly SingleInstanceProvider<IAuthorizationService> _authorizationServiceProvider = new(() =>
    {
        // These five are kept in locals because more than one object below takes them. The local
        // users repository, for instance, goes to ClientRecords, GuestRecords, ClientSync and
        // AuthorizationService, and the local makes sure that they all hold the same instance.
        var cloudAuthorizationGateway = authorizationDataModule.GetCloudAuthorizationGatewayProvider().Provide();
        var clientGateway = clientDataModule.GetClientGatewayProvider().Provide();
        var localUsersRepository = localUsersDataModule.GetLocalUsersRepositoryProvider().Provide();
        var localStatisticsRepository = localUsersDataModule.GetLocalUsersGameStatisticsRepositoryProvider().Provide();
        var localWalletsRepository = localWalletsDataModule.GetLocalWalletsRepositoryProvider().Provide();
        // Built before ClientSync, which takes it as an argument, and handed to
        // AuthorizationService as well, so that both work with one object.
        var clientRecords = new ClientRecords(
            cloudAuthorizationGateway,
            clientGateway,
            localGamesDataModule.GetGamesRepositoryProvider().Provide(),
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            localStatisticsRepository,
            localUsersRepository,
            usersDataModule.GetUsersAttributesGeneratorGatewayProvider().Provide(),
            localCurrenciesDataModule.GetLocalCurrenciesRepositoryProvider().Provide(),
            localWalletsRepository);
        // GuestRecords.MoveTo makes several writes, with the deletion of the guest as the last
        // one, and opens no transaction of its own. Whoever needs all of them or nothing has to
        // wrap the call, and ClientSync receives the database next to the guest records.
        var clientSync = new ClientSync(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new GuestRecords(
                localUsersRepository,
                localStatisticsRepository,
                localWalletsRepository,
                usersDomainModule.GetApplyClientGameStatisticsUseCaseProvider().Provide()),
            clientRecords,
            clientGateway,
            localUsersRepository,
            remoteUsersDataModule.GetRemoteUsersGamesProfilesRepository().Provide(),
            usersDomainModule.GetPullClientWalletsUseCaseProvider().Provide(),
            usersDomainModule.GetPushClientGameStatisticsUseCaseProvider().Provide(),
            usersDomainModule.GetPushClientWalletsUseCaseProvider().Provide(),
            usersDomainModule.GetGetRemoteUserGameProfileUseCaseProvider().Provide(),
            usersDomainModule.GetSaveRemoteUserGameProfileUseCaseProvider().Provide());
        // UnsentRecords.Push awaits the listed pushes one after another in this order, from the
        // user info to the months' summaries, and only then the tournament ones. The list takes
        // commands that need no more than a UserIdArgument. Season statistics also need the ids of
        // tournament and season, and the results need a flag, so those pushes are separate
        // arguments.
        return new AuthorizationService(
            cloudAuthorizationGateway,
            clientGateway,
            localUsersRepository,
            facebookDataModule.GetFacebookGatewayProvider().Provide(),
            googleDataModule.GetGoogleGatewayProvider().Provide(),
            usersDomainModule.GetDeleteRemoteClientGameProfileUseCaseProvider().Provide(),
            new UnsentRecords(
                [
                    usersDomainModule.GetPushUserInfoUseCaseProvider().Provide(),
                    usersDomainModule.GetPushClientGameStatisticsUseCaseProvider().Provide(),
                    usersDomainModule.GetPushClientWalletsUseCaseProvider().Provide(),
                    inventoryDomainModule.GetPushInventoryUseCaseProvider().Provide(),
                    dailyChallengesDomainModule.GetPushDcDaysResultsUseCaseProvider().Provide(),
                    dailyChallengesDomainModule.GetPushDcGameSavesUseCaseProvider().Provide(),
                    dailyChallengesDomainModule.GetPushDcMonthsSummariesUseCaseProvider().Provide(),
                ],
                localTournamentsDataModule.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide(),
                tournamentsDomainModule.GetPushTournamentSeasonStatisticsUseCaseProvider().Provide(),
                tournamentsDomainModule.GetPushTournamentPlayerResultsUseCaseProvider().Provide(),
                tournamentsDomainModule.GetPushTournamentPlayerRewardsUseCaseProvider().Provide()),
            clientRecords,
            clientSync);
    });

    /// <summary>
    /// This only reads the field; the caller gets the service itself by calling Provide() on the
    /// result.
    /// </summary>
    public IProvider<IAuthorizationService> GetAuthorizationServiceProvider() => _authorizationServiceProvider;
}
