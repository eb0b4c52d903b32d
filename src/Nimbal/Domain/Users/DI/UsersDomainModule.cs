/*
 * Wires up the operations on users, their statistics and their wallets. The constructor stores one
 * provider per operation, each with a lambda that asks the data modules for repositories only when
 * the operation is made, and the getters hand these providers out. The pushes use
 * SingleInstanceProvider, the rest Provider. Pushing statistics and pulling a profile build on the
 * providers for reading and saving one, which themselves need only repositories and the database,
 * so the lambdas form no cycle.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Tournaments.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.Wallets;

namespace Kestrova.Nimbal.Domain.Users.DI;

/// <summary>Makes the operations on users, their statistics and wallets; of each push there is one, so that none overtakes another.</summary>
public interface IUsersDomainModule
{
    /// <summary>
    /// The return type is the same for shared and plain providers, so callers cannot see from it
    /// which kind they get.
    /// </summary>
    IProvider<IApplyGameStatisticsToUserUseCase> GetApplyClientGameStatisticsUseCaseProvider();

    IProvider<IPushUserWalletsUseCase> GetPushClientWalletsUseCaseProvider();

    IProvider<IPushUserGameStatisticsUseCase> GetPushClientGameStatisticsUseCaseProvider();

    IProvider<ISaveRemoteUserGameProfileUseCase> GetSaveRemoteUserGameProfileUseCaseProvider();

    IProvider<IPullUserGameProfileUseCase> GetPullUserGameProfileUseCaseProvider();

    IProvider<IGetRemoteUserGameProfileUseCase> GetGetRemoteUserGameProfileUseCaseProvider();

    IProvider<IPushUserInfoUseCase> GetPushUserInfoUseCaseProvider();

    IProvider<IDeleteRemoteClientGameProfileUseCase> GetDeleteRemoteClientGameProfileUseCaseProvider();

    IProvider<IResetUserGameStatisticsUseCase> GetResetUserGameStatisticsUseCaseProvider();

    IProvider<IPullUserWalletsUseCase> GetPullClientWalletsUseCaseProvider();
}

/// <inheritdoc cref="IUsersDomainModule"/>
public sealed class UsersDomainModule : IUsersDomainModule
{
    /// <summary>
    /// A plain provider is enough, as the operation keeps nothing between calls but its
    /// repositories.
    /// </summary>
    private readonly Provider<IApplyGameStatisticsToUserUseCase> _applyGameStatisticsToUserUseCaseProvider;
    /// <summary>
    /// Shared, because an order among pushes can be kept only within one instance; with a plain
    /// Provider two pushes of the same wallets could run past each other.
    /// </summary>
    private readonly SingleInstanceProvider<IPushUserWalletsUseCase> _pushUserWalletsUseCaseProvider;
    private readonly SingleInstanceProvider<IPushUserGameStatisticsUseCase> _pushUserGameStatisticsUseCaseProvider;
    private readonly Provider<ISaveRemoteUserGameProfileUseCase> _saveRemoteUserGameProfileUseCaseProvider;
    private readonly Provider<IPullUserGameProfileUseCase> _pullUserGameProfileUseCaseProvider;
    private readonly Provider<IGetRemoteUserGameProfileUseCase> _getRemoteUserGameProfileUseCaseProvider;
    private readonly SingleInstanceProvider<IPushUserInfoUseCase> _pushUserInfoUseCaseProvider;
    private readonly Provider<IDeleteRemoteClientGameProfileUseCase> _deleteRemoteClientGameProfileUseCaseProvider;
    private readonly Provider<IResetUserGameStatisticsUseCase> _resetUserGameStatisticsUseCaseProvider;
    private readonly Provider<IPullUserWalletsUseCase> _pullUserWalletsUseCaseProvider;

    /// <summary>
    /// Only stores lambdas and makes no operation itself. That matters because some lambdas read
    /// fields that are assigned further down; providing an operation in here could meet a field
    /// that is still null.
    /// </summary>
    public UsersDomainModule(
        IDatabaseCoreModule databaseCoreModule,
        ILocalGamesDataModule localGamesDataModule,
        ILocalUsersDataModule localUsersDataModule,
        IRemoteUsersDataModule remoteUsersDataModule,
        ILocalWalletsDataModule localWalletsDataModule,
        IRemoteWalletsDataModule remoteWalletsDataModule,
        ILocalTournamentsDataModule localTournamentsDataModule,
        IRemoteTournamentsDataModule remoteTournamentsDataModule)
    {
        // Gets no remote repository, so what it changes reaches the cloud only through a separate
        // push.
        _applyGameStatisticsToUserUseCaseProvider = new(() => new ApplyGameStatisticsToUserUseCase(
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            localUsersDataModule.GetLocalUsersGameStatisticsRepositoryProvider().Provide()));
        _pushUserWalletsUseCaseProvider = new(() => new PushUserWalletsUseCase(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            localWalletsDataModule.GetLocalWalletsRepositoryProvider().Provide(),
            remoteWalletsDataModule.GetRemoteWalletsRepositoryProvider().Provide()));
        // The last two providers are assigned only further down. The lambda reads the fields when
        // it runs, after the constructor, and the ! quiets the compiler's null analysis.
        _pushUserGameStatisticsUseCaseProvider = new(() => new PushUserGameStatisticsUseCase(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            localUsersDataModule.GetLocalUsersGameStatisticsRepositoryProvider().Provide(),
            remoteUsersDataModule.GetRemoteUserGameStatisticsRepository().Provide(),
            _getRemoteUserGameProfileUseCaseProvider!.Provide(),
            _saveRemoteUserGameProfileUseCaseProvider!.Provide()));
        // The push of statistics and the pull both save through this operation, so a change to its
        // dependencies reaches both.
        _saveRemoteUserGameProfileUseCaseProvider = new(() => new SaveRemoteUserGameProfileUseCase(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            localUsersDataModule.GetLocalUsersRepositoryProvider().Provide(),
            localUsersDataModule.GetLocalUsersGameStatisticsRepositoryProvider().Provide()));
        // Only the reading provider needs the !, since the saving one is already assigned above.
        _pullUserGameProfileUseCaseProvider = new(() => new PullUserGameProfileUseCase(
            _getRemoteUserGameProfileUseCaseProvider!.Provide(),
            _saveRemoteUserGameProfileUseCaseProvider.Provide()));
        // Depends on repositories alone. Making it depend on the pull or the statistics push would
        // close a circle in which each Provide calls the next without end.
        _getRemoteUserGameProfileUseCaseProvider = new(() => new GetRemoteUserGameProfileUseCase(
            localGamesDataModule.GetGamesRepositoryProvider().Provide(),
            localGamesDataModule.GetGamesPropertiesRepositoryProvider().Provide(),
            remoteUsersDataModule.GetRemoteUsersGamesProfilesRepository().Provide()));
        // Sends through the same remote profiles repository that reading and deleting a profile
        // use.
        _pushUserInfoUseCaseProvider = new(() => new PushUserInfoUseCase(
            localUsersDataModule.GetLocalUsersRepositoryProvider().Provide(),
            remoteUsersDataModule.GetRemoteUsersGamesProfilesRepository().Provide()));
        // The one operation here that needs the tournament modules, because it also deletes the
        // user's players in their seasons.
        _deleteRemoteClientGameProfileUseCaseProvider = new(() => new DeleteRemoteClientGameProfileUseCase(
            localUsersDataModule.GetLocalUsersProfilesRepositoryProvider().Provide(),
            remoteUsersDataModule.GetRemoteUsersGamesProfilesRepository().Provide(),
            localTournamentsDataModule.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
            remoteTournamentsDataModule.GetRemoteTournamentsPlayersProfilesRepositoryProvider().Provide()));
        // Gets the local statistics only, so a reset by itself does not reach the cloud.
        _resetUserGameStatisticsUseCaseProvider = new(() => new ResetUserGameStatisticsUseCase(
            localUsersDataModule.GetLocalUsersGameStatisticsRepositoryProvider().Provide()));
        // Takes the same three sources as the push of wallets, but is not shared as the push is.
        _pullUserWalletsUseCaseProvider = new(() => new PullUserWalletsUseCase(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            localWalletsDataModule.GetLocalWalletsRepositoryProvider().Provide(),
            remoteWalletsDataModule.GetRemoteWalletsRepositoryProvider().Provide()));
    }

    /// <summary>
    /// Client in this name and User in the type stand for the same operation; whose statistics
    /// change is decided by the user id in the args.
    /// </summary>
    public IProvider<IApplyGameStatisticsToUserUseCase> GetApplyClientGameStatisticsUseCaseProvider() =>
        _applyGameStatisticsToUserUseCaseProvider;

    /// <summary>
    /// Hands out the provider, not an instance; all callers get the same provider and through it
    /// the same push.
    /// </summary>
    public IProvider<IPushUserWalletsUseCase> GetPushClientWalletsUseCaseProvider() => _pushUserWalletsUseCaseProvider;

    public IProvider<IPushUserGameStatisticsUseCase> GetPushClientGameStatisticsUseCaseProvider() =>
        _pushUserGameStatisticsUseCaseProvider;

    public IProvider<ISaveRemoteUserGameProfileUseCase> GetSaveRemoteUserGameProfileUseCaseProvider() =>
        _saveRemoteUserGameProfileUseCaseProvider;

    public IProvider<IPullUserGameProfileUseCase> GetPullUserGameProfileUseCaseProvider() =>
        _pullUserGameProfileUseCaseProvider;

    public IProvider<IGetRemoteUserGameProfileUseCase> GetGetRemoteUserGameProfileUseCaseProvider() =>
        _getRemoteUserGameProfileUseCaseProvider;

    public IProvider<IPushUserInfoUseCase> GetPushUserInfoUseCaseProvider() => _pushUserInfoUseCaseProvider;

    public IProvider<IDeleteRemoteClientGameProfileUseCase> GetDeleteRemoteClientGameProfileUseCaseProvider() =>
        _deleteRemoteClientGameProfileUseCaseProvider;

    public IProvider<IResetUserGameStatisticsUseCase> GetResetUserGameStatisticsUseCaseProvider() =>
        _resetUserGameStatisticsUseCaseProvider;

    public IProvider<IPullUserWalletsUseCase> GetPullClientWalletsUseCaseProvider() => _pullUserWalletsUseCaseProvider;
}
