/*
 * Wires up the cloud repositories of tournaments and hands each out behind a provider. The
 * constructor builds no repository; it gives each SingleInstanceProvider a factory, and the
 * getters return those stored providers. When a factory runs, it asks the cloud core module for
 * the storage at that moment and passes it to the new repository. Callers therefore depend on the
 * interfaces and providers alone, and the concrete classes are named only in the constructor.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Inventory.Remote;
using Kestrova.Nimbal.Data.Tournaments.Remote;
using Kestrova.Nimbal.Data.Wallets.Remote;

namespace Kestrova.Nimbal.Data.Tournaments.DI;

/// <summary>Hands out the tournaments' cloud repositories.</summary>
public interface IRemoteTournamentsDataModule
{
    IProvider<IRemoteTournamentsSchedulesRepository> GetRemoteTournamentsSchedulesRepositoryProvider();

    IProvider<IRemoteTournamentsSeasonsRepository> GetRemoteTournamentsSeasonsRepositoryProvider();

    IProvider<IRemoteTournamentsPlayersProfilesRepository> GetRemoteTournamentsPlayersProfilesRepositoryProvider();

    IProvider<IRemoteTournamentsPlayersResultsRepository> GetRemoteTournamentsPlayersResultsRepositoryProvider();

    IProvider<IRemoteTournamentsPlayersGamesStatisticsRepository>
        GetRemoteTournamentsPlayersGamesStatisticsRepositoryProvider();

    IProvider<IRemoteTournamentsPlayersRewardsRepository> GetRemoteTournamentsPlayersRewardsRepositoryProvider();

    IProvider<IRemoteTournamentsGrantsRepository> GetRemoteTournamentsGrantsRepositoryProvider();
}

/// <inheritdoc cref="IRemoteTournamentsDataModule"/>
public sealed class RemoteTournamentsDataModule : IRemoteTournamentsDataModule
{
    /// <summary>
    /// The provider fields are set once in the constructor, so a getter returns the same provider
    /// on each call and callers share whatever that provider holds.
    /// </summary>
    private readonly SingleInstanceProvider<IRemoteTournamentsSchedulesRepository> _schedules;
    private readonly SingleInstanceProvider<IRemoteTournamentsSeasonsRepository> _seasons;
    private readonly SingleInstanceProvider<IRemoteTournamentsPlayersProfilesRepository> _profiles;
    private readonly SingleInstanceProvider<IRemoteTournamentsPlayersResultsRepository> _results;
    private readonly SingleInstanceProvider<IRemoteTournamentsPlayersGamesStatisticsRepository> _statistics;
    private readonly SingleInstanceProvider<IRemoteTournamentsPlayersRewardsRepository> _rewards;
    private readonly SingleInstanceProvider<IRemoteTournamentsGrantsRepository> _grants;

    /// <summary>
    /// Keeps hold of the cloud core module through the factories, so the module has to stay usable
    /// after construction, until the factories have run.
    /// </summary>
    public RemoteTournamentsDataModule(ICloudCoreModule cloudCoreModule)
    {
        // Created at once, unlike the repositories, and captured by two factories: the profiles
        // and the statistics repositories write values through this same instance.
        var serializer = new PropertyValueToDocumentValueSerializer();
        _schedules = new(() => new RemoteTournamentsSchedulesRepository(Storage()));
        _seasons = new(() => new RemoteTournamentsSeasonsRepository(Storage()));
        // The mapper and its deserializer are made inside the factory, so they come into being
        // together with the repository that uses them.
        _profiles = new(() => new RemoteTournamentsPlayersProfilesRepository(
            Storage(), serializer, new UserGameStatisticsItemMapper(new DocumentValueDeserializer())));
        _results = new(() => new RemoteTournamentsPlayersResultsRepository(Storage()));
        _statistics = new(() => new RemoteTournamentsPlayersGamesStatisticsRepository(Storage(), serializer));
        _rewards = new(() => new RemoteTournamentsPlayersRewardsRepository(Storage()));
        // Besides the storage, this one takes the commands that fill out wallet and inventory
        // document drafts, which is why the module refers to the wallets' and inventory's remote
        // namespaces.
        _grants = new(() => new RemoteTournamentsGrantsRepository(
            Storage(), new FillOutRemoteWalletDocumentDraftCommand(), new FillOutRemoteInventoryDocumentDraftCommand()));

        // Resolved inside each factory and not in the constructor, so creating the module does not
        // yet ask for the cloud storage.
        ICloudStorage Storage() => cloudCoreModule.GetCloudStorageProvider().Provide();
    }

    public IProvider<IRemoteTournamentsSchedulesRepository> GetRemoteTournamentsSchedulesRepositoryProvider() => _schedules;

    public IProvider<IRemoteTournamentsSeasonsRepository> GetRemoteTournamentsSeasonsRepositoryProvider() => _seasons;

    public IProvider<IRemoteTournamentsPlayersProfilesRepository> GetRemoteTournamentsPlayersProfilesRepositoryProvider() =>
        _profiles;

    public IProvider<IRemoteTournamentsPlayersResultsRepository> GetRemoteTournamentsPlayersResultsRepositoryProvider() =>
        _results;

    public IProvider<IRemoteTournamentsPlayersGamesStatisticsRepository>
        GetRemoteTournamentsPlayersGamesStatisticsRepositoryProvider() => _statistics;

    public IProvider<IRemoteTournamentsPlayersRewardsRepository> GetRemoteTournamentsPlayersRewardsRepositoryProvider() =>
        _rewards;

    public IProvider<IRemoteTournamentsGrantsRepository> GetRemoteTournamentsGrantsRepositoryProvider() => _grants;
}
