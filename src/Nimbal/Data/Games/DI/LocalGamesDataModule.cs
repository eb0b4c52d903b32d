/*
 * Wires the repositories for local game data to the database and to the mappers and serializer
 * they need. Each repository has its own SingleInstanceProvider with a factory, and the factories
 * ask the database module for the database themselves. The getters hand out these providers, so
 * callers share them and get the repositories through them.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Games.Local;

namespace Kestrova.Nimbal.Data.Games.DI;

/// <summary>Hands out what is stored of the games.</summary>
public interface ILocalGamesDataModule
{
    IProvider<IGamesPropertiesRepository> GetGamesPropertiesRepositoryProvider();

    IProvider<IGamesRepository> GetGamesRepositoryProvider();

    IProvider<ILocalGamesSavesRepository> GetLocalGameSavesRepositoryProvider();

    IProvider<IGamesResultsRepository> GetGameResultsRepositoryProvider();
}

/// <inheritdoc cref="ILocalGamesDataModule"/>
public sealed class LocalGamesDataModule : ILocalGamesDataModule
{
    /// <summary>
    /// The four providers are set once in the constructor and shared by all who use this module, so
    /// a second module would bring its own repositories.
    /// </summary>
    private readonly SingleInstanceProvider<IGamesPropertiesRepository> _gamesPropertiesRepositoryProvider;
    private readonly SingleInstanceProvider<IGamesRepository> _gamesRepositoryProvider;
    private readonly SingleInstanceProvider<ILocalGamesSavesRepository> _localGamesSavesRepositoryProvider;
    private readonly SingleInstanceProvider<IGamesResultsRepository> _gamesResultsRepositoryProvider;

    public LocalGamesDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        // The row mapper needs two more mappers, one for the property's type and one for its
        // update method, since the table stores both as ids.
        _gamesPropertiesRepositoryProvider = new(() => new GamesPropertiesRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new GamePropertyFromCursorMapper(new PropertyTypeFromEntryIdMapper(), new PropertyUpdateMethodFromEntryIdMapper())));
        _gamesRepositoryProvider = new(() => new GamesRepository(databaseCoreModule.GetDatabaseProvider().Provide()));
        _localGamesSavesRepositoryProvider = new(() => new LocalGamesSavesRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalGameSaveFromCursorMapper()));
        // The serializer turns property values into the texts that are stored with each result's
        // statistics.
        _gamesResultsRepositoryProvider = new(() => new GamesResultsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new PropertyValueToEntryValueSerializer()));
    }

    /// <summary>
    /// Returns the provider and not the repository, so calling this getter does not itself ask for
    /// the database.
    /// </summary>
    public IProvider<IGamesPropertiesRepository> GetGamesPropertiesRepositoryProvider() =>
        _gamesPropertiesRepositoryProvider;

    public IProvider<IGamesRepository> GetGamesRepositoryProvider() => _gamesRepositoryProvider;

    public IProvider<ILocalGamesSavesRepository> GetLocalGameSavesRepositoryProvider() => _localGamesSavesRepositoryProvider;

    public IProvider<IGamesResultsRepository> GetGameResultsRepositoryProvider() => _gamesResultsRepositoryProvider;
}
