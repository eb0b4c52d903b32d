/*
 * Connects the repository of this device's wallets to the database and to the mapper that reads
 * its rows. The provider is kept in a field, so all callers get the same one.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Wallets.Local;

namespace Kestrova.Nimbal.Data.Wallets.DI;

/// <summary>Hands out the wallets of this device.</summary>
public interface ILocalWalletsDataModule
{
    IProvider<ILocalWalletsRepository> GetLocalWalletsRepositoryProvider();
}

/// <inheritdoc cref="ILocalWalletsDataModule"/>
public sealed class LocalWalletsDataModule : ILocalWalletsDataModule
{
    private readonly SingleInstanceProvider<ILocalWalletsRepository> _localWalletsRepositoryProvider;

    public LocalWalletsDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        // The database is asked for inside the lambda, so it is needed when the factory runs and
        // not as an argument of this constructor.
        _localWalletsRepositoryProvider = new(() => new LocalWalletsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalWalletFromCursorMapper()));
    }

    public IProvider<ILocalWalletsRepository> GetLocalWalletsRepositoryProvider() => _localWalletsRepositoryProvider;
}
