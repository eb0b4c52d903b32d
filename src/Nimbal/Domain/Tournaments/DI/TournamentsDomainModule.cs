/*
 * Wires the tournament use cases together from the data modules and from the inventory and users
 * domain modules. Each getter only wraps a factory in a provider; repositories and other use cases
 * are asked for when that factory runs. The pushes of season statistics, results and rewards are
 * kept in fields once created, so use cases built here share them with outside callers. Other
 * factories build a new object on each run. The use cases depend on one another without a cycle,
 * which must stay so, or providing one would never end.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Client.DI;
using Kestrova.Nimbal.Data.Games.DI;
using Kestrova.Nimbal.Data.Inventory.DI;
using Kestrova.Nimbal.Data.Tournaments.DI;
using Kestrova.Nimbal.Data.Users.DI;
using Kestrova.Nimbal.Data.Wallets.DI;
using Kestrova.Nimbal.Domain.Inventory.DI;
using Kestrova.Nimbal.Domain.Users.DI;

namespace Kestrova.Nimbal.Domain.Tournaments.DI;

/// <summary>Hands out a new use case at every request, but always the same pushes, so that none overtakes another.</summary>
public interface ITournamentsDomainModule
{
    IProvider<IPullTournamentScheduleUseCase> GetPullTournamentScheduleUseCaseProvider();

    IProvider<IGetTournamentLeaderboardPlayersUseCase> GetGetTournamentLeaderboardPlayersUseCaseProvider();

    IProvider<IPullLastTournamentSeasonUseCase> GetPullLastTournamentSeasonUseCaseProvider();

    IProvider<IPullTournamentSeasonUseCase> GetPullTournamentSeasonUseCaseProvider();

    IProvider<IRegisterPlayerInTournamentUseCase> GetRegisterPlayerInTournamentUseCaseProvider();

    IProvider<IPullTournamentPlayerProfileUseCase> GetPullTournamentPlayerProfileUseCaseProvider();

    /// <summary>
    /// The season statistics push contains a use case of this kind too, so a change to what it
    /// sends affects both.
    /// </summary>
    IProvider<ICreateRemoteTournamentPlayerProfileUseCase> GetCreateRemoteTournamentPlayerProfileUseCaseProvider();

    IProvider<IPullTournamentPlayerResultsUseCase> GetPullTournamentPlayerResultsUseCaseProvider();

    /// <summary>
    /// The use case throws for a player who is not stored in the season, so joining has to come
    /// first.
    /// </summary>
    IProvider<IApplyTournamentGameStatisticsUseCase> GetApplyTournamentGameStatisticsUseCaseProvider();

    /// <summary>
    /// Take the push from here instead of constructing one: a second object would know nothing of
    /// the pushes under way in the first.
    /// </summary>
    IProvider<IPushTournamentSeasonStatisticsUseCase> GetPushTournamentSeasonStatisticsUseCaseProvider();

    IProvider<IPushTournamentPlayerResultsUseCase> GetPushTournamentPlayerResultsUseCaseProvider();

    IProvider<ISaveTournamentPlayerResultsUseCase> GetSaveTournamentPlayerResultsUseCaseProvider();

    IProvider<IAddTestPlayersToTournamentUseCase> GetAddTestPlayersToTournamentUseCaseProvider();

    IProvider<ISaveTournamentPlayerRewardsUseCase> GetSaveTournamentPlayerRewardsUseCaseProvider();

    IProvider<IPushTournamentPlayerRewardsUseCase> GetPushTournamentPlayerRewardsUseCaseProvider();

    IProvider<IPullTournamentPlayerRewardsUseCase> GetPullTournamentPlayerRewardsUseCaseProvider();

    IProvider<IGrantTournamentRewardsUseCase> GetGrantTournamentRewardsUseCaseProvider();
}

/// <inheritdoc cref="ITournamentsDomainModule"/>
public sealed class TournamentsDomainModule(
    IDatabaseCoreModule databaseCore,
    IClientDataModule client,
    IUsersDataModule users,
    ILocalGamesDataModule games,
    ILocalUsersDataModule localUsers,
    ILocalTournamentsDataModule local,
    IRemoteTournamentsDataModule remote,
    IRemoteInventoryDataModule remoteInventory,
    IRemoteWalletsDataModule remoteWallets,
    IInventoryDomainModule inventoryDomain,
    IUsersDomainModule usersDomain)
    : ITournamentsDomainModule
{
    /// <summary>
    /// Null until a provider first creates it and not replaced afterwards, so its state lasts as
    /// long as this module. A second module would have pushes of its own, which do not wait for
    /// these.
    /// </summary>
    private IPushTournamentSeasonStatisticsUseCase? _pushSeasonStatistics;
    /// <summary>
    /// Also handed to GrantTournamentRewardsUseCase, so the results it pushes go through the same
    /// object as everybody else's.
    /// </summary>
    private IPushTournamentPlayerResultsUseCase? _pushResults;
    /// <summary>
    /// No other use case built here takes it; the field serves callers who ask for it separately.
    /// </summary>
    private IPushTournamentPlayerRewardsUseCase? _pushRewards;

    /// <summary>
    /// Asked for at each use, so constructing the module does not yet touch the database module.
    /// </summary>
    private IDatabase Database => databaseCore.GetDatabaseProvider().Provide();

    /// <summary>
    /// Needs only the remote and the local schedules; unlike the pulls of results and rewards, it
    /// is given no database.
    /// </summary>
    public IProvider<IPullTournamentScheduleUseCase> GetPullTournamentScheduleUseCaseProvider() =>
        new Provider<IPullTournamentScheduleUseCase>(() => new PullTournamentScheduleUseCase(
            remote.GetRemoteTournamentsSchedulesRepositoryProvider().Provide(),
            local.GetTournamentsSchedulesRepositoryProvider().Provide()));

    /// <summary>
    /// The season pull and the profile pull are made anew for this use case. The saver passed last
    /// is a different object from the one inside the profile pull, so the two cannot share anything
    /// kept in memory.
    /// </summary>
    public IProvider<IGetTournamentLeaderboardPlayersUseCase> GetGetTournamentLeaderboardPlayersUseCaseProvider() =>
        new Provider<IGetTournamentLeaderboardPlayersUseCase>(() => new GetTournamentLeaderboardPlayersUseCase(
            Database,
            client.GetClientGatewayProvider().Provide(),
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            local.GetTournamentsLeaderboardsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersGamesResultsRepositoryProvider().Provide(),
            local.GetLocalTournamentPlayersProfilesRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersProfilesRepositoryProvider().Provide(),
            GetPullTournamentSeasonUseCaseProvider().Provide(),
            GetPullTournamentPlayerProfileUseCaseProvider().Provide(),
            CreateSaveRemoteProfileUseCase()));

    /// <summary>
    /// Gets the same two repositories as the pull of a particular season; which season is fetched
    /// is decided in the use cases, not by the wiring.
    /// </summary>
    public IProvider<IPullLastTournamentSeasonUseCase> GetPullLastTournamentSeasonUseCaseProvider() =>
        new Provider<IPullLastTournamentSeasonUseCase>(() => new PullLastTournamentSeasonUseCase(
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsSeasonsRepositoryProvider().Provide()));

    /// <summary>
    /// The leaderboard and the registration each get their own copy as well, so anything this use
    /// case remembered in a field would be unknown to them.
    /// </summary>
    public IProvider<IPullTournamentSeasonUseCase> GetPullTournamentSeasonUseCaseProvider() =>
        new Provider<IPullTournamentSeasonUseCase>(() => new PullTournamentSeasonUseCase(
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsSeasonsRepositoryProvider().Provide()));

    /// <summary>
    /// Providing this also creates the season statistics push if there is none yet; otherwise the
    /// existing one is used, so that a push from registration and one from elsewhere go through one
    /// object. The three pulls are fresh.
    /// </summary>
    public IProvider<IRegisterPlayerInTournamentUseCase> GetRegisterPlayerInTournamentUseCaseProvider() =>
        new Provider<IRegisterPlayerInTournamentUseCase>(() => new RegisterPlayerInTournamentUseCase(
            Database,
            games.GetGamesRepositoryProvider().Provide(),
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
            local.GetLocalTournamentPlayersProfilesRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide(),
            GetPullTournamentPlayerProfileUseCaseProvider().Provide(),
            GetPushTournamentSeasonStatisticsUseCaseProvider().Provide(),
            GetPullTournamentPlayerResultsUseCaseProvider().Provide(),
            GetPullTournamentSeasonUseCaseProvider().Provide()));

    /// <summary>
    /// The database and the local player tables reach this use case only through the saver, which
    /// is why it takes none of them itself.
    /// </summary>
    public IProvider<IPullTournamentPlayerProfileUseCase> GetPullTournamentPlayerProfileUseCaseProvider() =>
        new Provider<IPullTournamentPlayerProfileUseCase>(() => new PullTournamentPlayerProfileUseCase(
            games.GetGamesRepositoryProvider().Provide(),
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersProfilesRepositoryProvider().Provide(),
            CreateSaveRemoteProfileUseCase()));

    /// <summary>
    /// The use case keeps nothing but its repositories, so a new one for each request is enough. It
    /// has no queue either: a call made through it directly starts at once and does not wait for
    /// another.
    /// </summary>
    public IProvider<ICreateRemoteTournamentPlayerProfileUseCase> GetCreateRemoteTournamentPlayerProfileUseCaseProvider() =>
        new Provider<ICreateRemoteTournamentPlayerProfileUseCase>(() => new CreateRemoteTournamentPlayerProfileUseCase(
            local.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
            local.GetLocalTournamentPlayersProfilesRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersProfilesRepositoryProvider().Provide()));

    /// <summary>
    /// The results push, the registration and the grant of rewards each build one through this
    /// provider, so a new dependency added here reaches all three.
    /// </summary>
    public IProvider<IPullTournamentPlayerResultsUseCase> GetPullTournamentPlayerResultsUseCaseProvider() =>
        new Provider<IPullTournamentPlayerResultsUseCase>(() => new PullTournamentPlayerResultsUseCase(
            Database,
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersResultsRepositoryProvider().Provide()));

    /// <summary>
    /// Gets only repositories of this device. What it changes goes to the cloud separately, through
    /// the push of season statistics.
    /// </summary>
    public IProvider<IApplyTournamentGameStatisticsUseCase> GetApplyTournamentGameStatisticsUseCaseProvider() =>
        new Provider<IApplyTournamentGameStatisticsUseCase>(() => new ApplyTournamentGameStatisticsUseCase(
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide()));

    /// <summary>
    /// The field is filled inside the factory, so running the provider creates the push, not
    /// calling this getter, and providers from separate calls still answer the same object. Its
    /// dependencies are resolved that one time and stay with it for the life of the module,
    /// including its own profile sender and saver.
    /// </summary>
    public IProvider<IPushTournamentSeasonStatisticsUseCase> GetPushTournamentSeasonStatisticsUseCaseProvider() =>
        new Provider<IPushTournamentSeasonStatisticsUseCase>(() => _pushSeasonStatistics ??= new PushTournamentSeasonStatisticsUseCase(
            Database,
            games.GetGamesRepositoryProvider().Provide(),
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            local.GetLocalTournamentPlayersProfilesRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersProfilesRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersGamesStatisticsRepositoryProvider().Provide(),
            GetCreateRemoteTournamentPlayerProfileUseCaseProvider().Provide(),
            CreateSaveRemoteProfileUseCase()));

    /// <summary>
    /// The results pull is created together with the push and kept by it; later requests for a
    /// results pull get other objects.
    /// </summary>
    public IProvider<IPushTournamentPlayerResultsUseCase> GetPushTournamentPlayerResultsUseCaseProvider() =>
        new Provider<IPushTournamentPlayerResultsUseCase>(() => _pushResults ??= new PushTournamentPlayerResultsUseCase(
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersResultsRepositoryProvider().Provide(),
            GetPullTournamentPlayerResultsUseCaseProvider().Provide()));

    /// <summary>
    /// Has the local results alone, so saving does not send; that is left to the results push.
    /// </summary>
    public IProvider<ISaveTournamentPlayerResultsUseCase> GetSaveTournamentPlayerResultsUseCaseProvider() =>
        new Provider<ISaveTournamentPlayerResultsUseCase>(() => new SaveTournamentPlayerResultsUseCase(
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide()));

    /// <summary>
    /// Gets local repositories and a generator of names and avatars, but no remote repository, so
    /// adding players sends none of them by itself.
    /// </summary>
    public IProvider<IAddTestPlayersToTournamentUseCase> GetAddTestPlayersToTournamentUseCaseProvider() =>
        new Provider<IAddTestPlayersToTournamentUseCase>(() => new AddTestPlayersToTournamentUseCase(
            Database,
            users.GetUsersAttributesGeneratorGatewayProvider().Provide(),
            games.GetGamesRepositoryProvider().Provide(),
            localUsers.GetLocalUsersRepositoryProvider().Provide(),
            games.GetGamesPropertiesRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersResultsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide()));

    /// <summary>
    /// Like the saving of results, it has only the local table, and the rewards push does the
    /// sending.
    /// </summary>
    public IProvider<ISaveTournamentPlayerRewardsUseCase> GetSaveTournamentPlayerRewardsUseCaseProvider() =>
        new Provider<ISaveTournamentPlayerRewardsUseCase>(() => new SaveTournamentPlayerRewardsUseCase(
            local.GetLocalTournamentsPlayersRewardsRepositoryProvider().Provide()));

    /// <summary>
    /// Kept like the other two pushes, but it is given no pull: it works with the local and the
    /// remote rewards alone.
    /// </summary>
    public IProvider<IPushTournamentPlayerRewardsUseCase> GetPushTournamentPlayerRewardsUseCaseProvider() =>
        new Provider<IPushTournamentPlayerRewardsUseCase>(() => _pushRewards ??= new PushTournamentPlayerRewardsUseCase(
            local.GetLocalTournamentsPlayersRewardsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersRewardsRepositoryProvider().Provide()));

    /// <summary>
    /// Built like the results pull: the database, the seasons, and the local and remote tables of
    /// what is pulled. The grant of rewards gets one of its own.
    /// </summary>
    public IProvider<IPullTournamentPlayerRewardsUseCase> GetPullTournamentPlayerRewardsUseCaseProvider() =>
        new Provider<IPullTournamentPlayerRewardsUseCase>(() => new PullTournamentPlayerRewardsUseCase(
            Database,
            local.GetTournamentsSeasonsRepositoryProvider().Provide(),
            local.GetLocalTournamentsPlayersRewardsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsPlayersRewardsRepositoryProvider().Provide()));

    /// <summary>
    /// Brings together three pushes, three remote repositories and four pulls. The results push is
    /// the one shared in this module; whether the inventory and wallet pushes are shared is up to
    /// the modules they come from. No local repository is passed in, so this device's data is
    /// reached through the pushes and pulls.
    /// </summary>
    public IProvider<IGrantTournamentRewardsUseCase> GetGrantTournamentRewardsUseCaseProvider() =>
        new Provider<IGrantTournamentRewardsUseCase>(() => new GrantTournamentRewardsUseCase(
            GetPushTournamentPlayerResultsUseCaseProvider().Provide(),
            inventoryDomain.GetPushInventoryUseCaseProvider().Provide(),
            usersDomain.GetPushClientWalletsUseCaseProvider().Provide(),
            remoteInventory.GetRemoteInventoryItemsRepositoryProvider().Provide(),
            remoteWallets.GetRemoteWalletsRepositoryProvider().Provide(),
            remote.GetRemoteTournamentsGrantsRepositoryProvider().Provide(),
            GetPullTournamentPlayerResultsUseCaseProvider().Provide(),
            GetPullTournamentPlayerRewardsUseCaseProvider().Provide(),
            inventoryDomain.GetPullInventoryUseCaseProvider().Provide(),
            usersDomain.GetPullClientWalletsUseCaseProvider().Provide()));

    /// <summary>
    /// Used by the leaderboard, the profile pull and the season statistics push, each with an
    /// object of its own. It is not offered by the interface, so other modules reach it only
    /// through those use cases.
    /// </summary>
    private SaveRemoteTournamentPlayerProfileUseCase CreateSaveRemoteProfileUseCase() => new(
        Database,
        games.GetGamesPropertiesRepositoryProvider().Provide(),
        localUsers.GetLocalUsersRepositoryProvider().Provide(),
        local.GetLocalTournamentsPlayersRepositoryProvider().Provide(),
        local.GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider().Provide());
}
