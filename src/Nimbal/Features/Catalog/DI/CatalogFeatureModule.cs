/*
 * Connects the catalog service to the local catalog's item repository and offers it through a
 * single-instance provider.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Catalog.DI;

namespace Kestrova.Nimbal.Features.Catalog.DI;

/// <summary>Hands out the catalog service.</summary>
public interface ICatalogFeatureModule
{
    IProvider<ICatalogService> GetCatalogServiceProvider();
}

/// <inheritdoc cref="ICatalogFeatureModule"/>
public sealed class CatalogFeatureModule : ICatalogFeatureModule
{
    private readonly SingleInstanceProvider<ICatalogService> _catalogServiceProvider;

    public CatalogFeatureModule(ILocalCatalogDataModule localCatalogDataModule)
    {
        // The delegate captures the constructor's parameter, so the data module needs no field of
        // its own.
        _catalogServiceProvider = new(() => new CatalogService(
            localCatalogDataModule.GetCatalogItemsRepositoryProvider().Provide()));
    }

    public IProvider<ICatalogService> GetCatalogServiceProvider() => _catalogServiceProvider;
}
