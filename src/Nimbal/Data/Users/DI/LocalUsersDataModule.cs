/*
 * Wires up the repositories that keep users on this device and hands them out as providers. The
 * constructor gives each provider a factory, and the getters return the same provider object at
 * each call. Profiles and leaderboard users are built on top of the users and statistics
 * repositories, which they get through the same providers that callers receive. The database comes
 * from the core module passed in.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Users.Local;

namespace Kestrova.Nimbal.Data.Users.DI;

/// <summary>Hands out what this device knows of users.</summary>
public interface ILocalUsersDataModule
{
    IProvider<ILocalUsersRepository> GetLocalUsersRepositoryProvider();

    IProvider<ILocalUsersGamesStatisticsRepository> GetLocalUsersGameStatisticsRepositoryProvider();

    IProvider<ILocalUsersProfilesRepository> GetLocalUsersProfilesRepositoryProvider();

    IProvider<ILeaderboardUsersRepository> GetLeaderboardUsersRepositoryProvider();
}

/// <inheritdoc cref="ILocalUsersDataModule"/>
public sealed class LocalUsersDataModule : ILocalUsersDataModule
{
    /// <summary>
    /// Declared with the concrete provider type, while the getters expose just IProvider.
    /// </summary>
    private readonly SingleInstanceProvider<ILocalUsersRepository> _localUsersRepositoryProvider;
    private readonly SingleInstanceProvider<ILocalUsersGamesStatisticsRepository> _localUsersGamesStatisticsRepositoryProvider;
    private readonly SingleInstanceProvider<ILocalUsersProfilesRepository> _localUsersProfilesRepositoryProvider;
    private readonly SingleInstanceProvider<ILeaderboardUsersRepository> _leaderboardUsersRepositoryProvider;

    /// <summary>
    /// The fields are assigned in order of dependency: users and statistics first, then the two
    /// repositories whose factories call their providers. Keep that order when adding one.
    /// </summary>
    public LocalUsersDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        // The database is asked for inside the factory, which keeps hold of databaseCoreModule for
        // that purpose.
        _localUsersRepositoryProvider = new(() => new LocalUsersRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalUserFromCursorMapper()));
        // Values are written by the serializer and read back by the mapper with its deserializer,
        // so a change to the stored form of a value has to be made on both sides.
        _localUsersGamesStatisticsRepositoryProvider = new(() => new LocalUsersGamesStatisticsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new PropertyValueToEntryValueSerializer(),
            new LocalUserGameStatisticsItemFromCursorMapper(new PropertyTypeFromEntryIdMapper(), new EntryValueDeserializer())));
        // Takes no database of its own and works through the two repositories below it.
        _localUsersProfilesRepositoryProvider = new(() => new LocalUsersProfilesRepository(
            _localUsersRepositoryProvider.Provide(),
            _localUsersGamesStatisticsRepositoryProvider.Provide()));
        // Takes the database as well as both repositories. Its mapper gets its own deserializer
        // and type mapper, of the same classes as the statistics mapper uses, so a change in those
        // classes affects both.
        _leaderboardUsersRepositoryProvider = new(() => new LeaderboardUsersRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            _localUsersRepositoryProvider.Provide(),
            _localUsersGamesStatisticsRepositoryProvider.Provide(),
            new LeaderboardUserFromCursorMapper(new EntryValueDeserializer(), new PropertyTypeFromEntryIdMapper())));
    }

    public IProvider<ILocalUsersRepository> GetLocalUsersRepositoryProvider() => _localUsersRepositoryProvider;

    public IProvider<ILocalUsersGamesStatisticsRepository> GetLocalUsersGameStatisticsRepositoryProvider() =>
        _localUsersGamesStatisticsRepositoryProvider;

    public IProvider<ILocalUsersProfilesRepository> GetLocalUsersProfilesRepositoryProvider() =>
        _localUsersProfilesRepositoryProvider;

    public IProvider<ILeaderboardUsersRepository> GetLeaderboardUsersRepositoryProvider() =>
        _leaderboardUsersRepositoryProvider;
}
