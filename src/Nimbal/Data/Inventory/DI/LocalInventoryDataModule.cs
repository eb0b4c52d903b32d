/*
 * Wires the local inventory repository to the framework's database and to the mapper that reads
 * its joined rows. The database is asked for inside the lambda, not by the constructor's own code,
 * and the getter returns the same provider at each call, so its callers share it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Inventory.Local;

namespace Kestrova.Nimbal.Data.Inventory.DI;

/// <summary>Hands out the inventories of this device.</summary>
public interface ILocalInventoryDataModule
{
    IProvider<ILocalInventoryItemsRepository> GetLocalInventoryItemsRepositoryProvider();
}

/// <inheritdoc cref="ILocalInventoryDataModule"/>
public sealed class LocalInventoryDataModule : ILocalInventoryDataModule
{
    private readonly SingleInstanceProvider<ILocalInventoryItemsRepository> _localInventoryItemsRepositoryProvider;

    public LocalInventoryDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        _localInventoryItemsRepositoryProvider = new(() => new LocalInventoryItemsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new LocalInventoryItemFromCursorMapper()));
    }

    public IProvider<ILocalInventoryItemsRepository> GetLocalInventoryItemsRepositoryProvider() =>
        _localInventoryItemsRepositoryProvider;
}
