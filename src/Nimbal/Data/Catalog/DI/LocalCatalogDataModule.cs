/*
 * Declares and implements the access to the catalog repository. The constructor only prepares a
 * provider with a factory, and the getter returns that same provider on each call, so callers
 * share it.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Catalog.Local;

namespace Kestrova.Nimbal.Data.Catalog.DI;

/// <summary>Hands out the catalog.</summary>
public interface ILocalCatalogDataModule
{
    IProvider<ICatalogItemsRepository> GetCatalogItemsRepositoryProvider();
}

/// <inheritdoc cref="ILocalCatalogDataModule"/>
public sealed class LocalCatalogDataModule : ILocalCatalogDataModule
{
    private readonly SingleInstanceProvider<ICatalogItemsRepository> _catalogItemsRepositoryProvider;

    public LocalCatalogDataModule(IDatabaseCoreModule databaseCoreModule)
    {
        // The two mappers match the repository's two kinds of rows: items and their localized
        // descriptions.
        _catalogItemsRepositoryProvider = new(() => new CatalogItemsRepository(
            databaseCoreModule.GetDatabaseProvider().Provide(),
            new CatalogItemFromCursorMapper(),
            new CatalogItemInfoFromCursorMapper()));
    }

    public IProvider<ICatalogItemsRepository> GetCatalogItemsRepositoryProvider() => _catalogItemsRepositoryProvider;
}
