/*
 * Wires the users service to the database, the client gateway, the repositories for properties,
 * leaderboard and profiles, and the use cases that pull and save profiles. The constructor stores
 * a delegate that builds UsersService, and the getter hands out the provider around it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Domain.Users.DI;

namespace Kestrova.Nimbal.Features.Users.DI;

/// <summary>Hands out the users service.</summary>
public interface IUsersFeatureModule
{
    IProvider<IUsersService> GetUsersServiceProvider();
}

/// <inheritdoc cref="IUsersFeatureModule"/>
public sealed class UsersFeatureModule : IUsersFeatureModule
{
    private readonly SingleInstanceProvider<IUsersService> _usersServiceProvider;

    public UsersFeatureModule(
        IDatabaseCoreModule databaseCoreModule,
        IClientDataModule clientDataModule,
        ILocalGamesDataModule localGamesDataModule,
        ILocalUsersDataModule localUsersDataModule,
        IRemoteUsersDataModule remoteUsersDataModule,
        IUsersDomainModule usersDomainModule)
    {
        // The parts are fetched when the provider runs the delegate. They are matched by position
        // to the constructor of UsersService, so a change to its parameters must be repeated here.
        // Local and remote repositories come from two different modules.
        _usersServiceProvider = new(() => new UsersService(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            clientDataModule.GetClientGatewayProvider().Provide(),
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            localUsersDataModule.GetLeaderboardUsersRepositoryProvider().Provide(),
            localUsersDataModule.GetLocalUsersProfilesRepositoryProvider().Provide(),
            remoteUsersDataModule.GetRemoteUsersGamesProfilesRepository().Provide(),
            usersDomainModule.GetPullUserGameProfileUseCaseProvider().Provide(),
            usersDomainModule.GetSaveRemoteUserGameProfileUseCaseProvider().Provide()));
    }

    public IProvider<IUsersService> GetUsersServiceProvider() => _usersServiceProvider;
}
