/*
 * Declares and implements the access to the currencies repository. The constructor stores a
 * provider with a factory, and the getter hands out that same provider on each call.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Currencies.Local;

namespace Kestrova.Nimbal.Data.Currencies.DI;

/// <summary>Hands out the configured currencies.</summary>
public interface ILocalCurrenciesDataModule
{
    IProvider<ILocalCurrenciesRepository> GetLocalCurrenciesRepositoryProvider();
}

/// <inheritdoc cref="ILocalCurrenciesDataModule"/>
public sealed class LocalCurrenciesDataModule : ILocalCurrenciesDataModule
{
    private readonly SingleInstanceProvider<ILocalCurrenciesRepository> _localCurrenciesRepositoryProvider;

    public LocalCurrenciesDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        // The database is requested inside the factory, not by the constructor itself, so
        // SingleInstanceProvider decides when that happens.
        _localCurrenciesRepositoryProvider = new(() => new LocalCurrenciesRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalCurrencyFromCursorMapper()));
    }

    public IProvider<ILocalCurrenciesRepository> GetLocalCurrenciesRepositoryProvider() =>
        _localCurrenciesRepositoryProvider;
}
