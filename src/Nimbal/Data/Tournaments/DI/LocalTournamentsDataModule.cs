/*
 * Wires the tournaments' repositories to the framework's database. The interface has one getter
 * for each repository, and the class keeps a single-instance provider behind each getter. The
 * constructor gives every provider a lambda that builds its repository, and the getters only hand
 * the providers out, so a caller still has to call Provide to get a repository. The repositories
 * are built independently of each other, except that the profiles also take the statistics.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Tournaments.Local;

namespace Kestrova.Nimbal.Data.Tournaments.DI;

/// <summary>Hands out the tournaments' local repositories.</summary>
public interface ILocalTournamentsDataModule
{
    IProvider<ITournamentsRepository> GetTournamentsRepositoryProvider();

    IProvider<ITournamentsRewardsRepository> GetTournamentsRewardsRepositoryProvider();

    IProvider<ITournamentsSchedulesRepository> GetTournamentsSchedulesRepositoryProvider();

    IProvider<ITournamentsSeasonsRepository> GetTournamentsSeasonsRepositoryProvider();

    IProvider<ITournamentsLeaderboardsRepository> GetTournamentsLeaderboardsRepositoryProvider();

    /// <summary>
    /// Easily mixed up with GetLocalTournamentsPlayersRewardsRepositoryProvider: this one is about
    /// result rewards, its type has no Local prefix, and the two lead to different repositories.
    /// </summary>
    IProvider<ITournamentsPlayersResultRewardsRepository> GetTournamentsPlayersResultRewardsRepositoryProvider();

    IProvider<ILocalTournamentsPlayersRepository> GetLocalTournamentsPlayersRepositoryProvider();

    IProvider<ILocalTournamentsPlayersProfilesRepository> GetLocalTournamentPlayersProfilesRepositoryProvider();

    IProvider<ILocalTournamentsPlayersGamesStatisticsRepository> GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider();

    IProvider<ILocalTournamentsPlayersResultsRepository> GetLocalTournamentsPlayersResultsRepositoryProvider();

    IProvider<ILocalTournamentsPlayersRewardsRepository> GetLocalTournamentsPlayersRewardsRepositoryProvider();

    /// <summary>
    /// Its name leaves out a word of its type: what it leads to is the repository of games
    /// statistics results, which is a different one from the games statistics.
    /// </summary>
    IProvider<ILocalTournamentsPlayersGamesStatisticsResultsRepository> GetLocalTournamentsPlayersGamesResultsRepositoryProvider();
}

/// <inheritdoc cref="ILocalTournamentsDataModule"/>
public sealed class LocalTournamentsDataModule : ILocalTournamentsDataModule
{
    /// <summary>
    /// A further repository takes four changes: a getter in the interface, a field here, its
    /// assignment in the constructor and the getter in this class. A field that is not assigned
    /// stays null, and its getter would hand out that null.
    /// </summary>
    private readonly SingleInstanceProvider<ITournamentsRepository> _tournaments;
    private readonly SingleInstanceProvider<ITournamentsRewardsRepository> _rewards;
    private readonly SingleInstanceProvider<ITournamentsSchedulesRepository> _schedules;
    private readonly SingleInstanceProvider<ITournamentsSeasonsRepository> _seasons;
    private readonly SingleInstanceProvider<ITournamentsLeaderboardsRepository> _leaderboards;
    private readonly SingleInstanceProvider<ITournamentsPlayersResultRewardsRepository> _resultRewards;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersRepository> _players;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersProfilesRepository> _profiles;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersGamesStatisticsRepository> _statistics;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersResultsRepository> _playersResults;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersRewardsRepository> _playersRewards;
    private readonly SingleInstanceProvider<ILocalTournamentsPlayersGamesStatisticsResultsRepository> _gamesResults;

    /// <summary>
    /// The lambda of the profiles reads the field _statistics, which C# does not allow in a field
    /// initializer, so that assignment at least needs a constructor.
    /// </summary>
    public LocalTournamentsDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        _tournaments = new(() => new TournamentsRepository(Database()));
        _rewards = new(() => new TournamentsRewardsRepository(Database()));
        _schedules = new(() => new TournamentsSchedulesRepository(Database()));
        _seasons = new(() => new TournamentsSeasonsRepository(Database()));
        _leaderboards = new(() => new TournamentsLeaderboardsRepository(Database()));
        _resultRewards = new(() => new TournamentsPlayersResultRewardsRepository(Database()));
        _players = new(() => new LocalTournamentsPlayersRepository(Database()));
        _statistics = new(() => new LocalTournamentsPlayersGamesStatisticsRepository(
            Database(), new PropertyValueToEntryValueSerializer()));
        // Takes the statistics from the provider that callers get too, instead of building a
        // second repository with its own serializer. The field is read when the lambda runs, and
        // _statistics is assigned before this line, so it is set by then; keep that order.
        _profiles = new(() => new LocalTournamentsPlayersProfilesRepository(Database(), _statistics.Provide()));
        _playersResults = new(() => new LocalTournamentsPlayersResultsRepository(Database()));
        _playersRewards = new(() => new LocalTournamentsPlayersRewardsRepository(Database()));
        _gamesResults = new(() => new LocalTournamentsPlayersGamesStatisticsResultsRepository(Database()));

        // Called only from inside the lambdas, so the constructor's own code does not ask for a
        // database. It captures databaseCoreModule, which therefore has to stay usable after the
        // constructor has returned.
        IDatabase Database() => databaseCoreModule.GetDatabaseProvider().Provide();
    }

    public IProvider<ITournamentsRepository> GetTournamentsRepositoryProvider() => _tournaments;

    public IProvider<ITournamentsRewardsRepository> GetTournamentsRewardsRepositoryProvider() => _rewards;

    public IProvider<ITournamentsSchedulesRepository> GetTournamentsSchedulesRepositoryProvider() => _schedules;

    public IProvider<ITournamentsSeasonsRepository> GetTournamentsSeasonsRepositoryProvider() => _seasons;

    public IProvider<ITournamentsLeaderboardsRepository> GetTournamentsLeaderboardsRepositoryProvider() => _leaderboards;

    public IProvider<ITournamentsPlayersResultRewardsRepository> GetTournamentsPlayersResultRewardsRepositoryProvider() =>
        _resultRewards;

    public IProvider<ILocalTournamentsPlayersRepository> GetLocalTournamentsPlayersRepositoryProvider() => _players;

    public IProvider<ILocalTournamentsPlayersProfilesRepository> GetLocalTournamentPlayersProfilesRepositoryProvider() => _profiles;

    /// <summary>
    /// The profiles repository draws on this same provider, so a change to how the statistics are
    /// built reaches the profiles as well.
    /// </summary>
    public IProvider<ILocalTournamentsPlayersGamesStatisticsRepository>
        GetLocalTournamentsPlayersGamesStatisticsRepositoryProvider() => _statistics;

    public IProvider<ILocalTournamentsPlayersResultsRepository> GetLocalTournamentsPlayersResultsRepositoryProvider() =>
        _playersResults;

    public IProvider<ILocalTournamentsPlayersRewardsRepository> GetLocalTournamentsPlayersRewardsRepositoryProvider() =>
        _playersRewards;

    public IProvider<ILocalTournamentsPlayersGamesStatisticsResultsRepository>
        GetLocalTournamentsPlayersGamesResultsRepositoryProvider() => _gamesResults;
}
