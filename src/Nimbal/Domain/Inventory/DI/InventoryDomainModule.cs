/*
 * Wires the inventory use cases to their repositories and hands them out through providers. The
 * constructor takes the catalog, local and remote data modules and turns them into one factory for
 * each use case; the getters then only return the stored providers. Repositories are requested
 * inside the factories, so each use case gets them when it is built. The push is the one use case
 * that also depends on another, the pull.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Catalog.DI;
using Kestrova.Nimbal.Data.Inventory.DI;

namespace Kestrova.Nimbal.Domain.Inventory.DI;

/// <summary>Makes the operations on inventories.</summary>
public interface IInventoryDomainModule
{
    IProvider<IPullInventoryUseCase> GetPullInventoryUseCaseProvider();

    IProvider<IPushInventoryUseCase> GetPushInventoryUseCaseProvider();

    /// <summary>
    /// Works on the local inventory alone; what it adds reaches the cloud later, through the push.
    /// </summary>
    IProvider<IAddInventoryItemUseCase> GetAddInventoryItemUseCaseProvider();

    IProvider<IGetRemoteInventoryUseCase> GetGetRemoteInventoryUseCaseProvider();
}

/// <inheritdoc cref="IInventoryDomainModule"/>
public sealed class InventoryDomainModule : IInventoryDomainModule
{
    private readonly Provider<IPullInventoryUseCase> _pullInventoryUseCaseProvider;
    /// <summary>
    /// The only provider here that keeps one instance, so that all callers share the same push.
    /// With a plain Provider each request would build a separate one, and pushes could no longer be
    /// ordered among themselves.
    /// </summary>
    private readonly SingleInstanceProvider<IPushInventoryUseCase> _pushInventoryUseCaseProvider;
    private readonly Provider<IAddInventoryItemUseCase> _addInventoryItemUseCaseProvider;
    private readonly Provider<IGetRemoteInventoryUseCase> _getRemoteInventoryUseCaseProvider;

    /// <summary>
    /// The modules are captured by the lambdas and so live as long as this object's providers.
    /// </summary>
    public InventoryDomainModule(
        ILocalCatalogDataModule localCatalogDataModule,
        ILocalInventoryDataModule localInventoryDataModule,
        IRemoteInventoryDataModule remoteInventoryDataModule)
    {
        _pullInventoryUseCaseProvider = new(() => new PullInventoryUseCase(
            localInventoryDataModule.GetLocalInventoryItemsRepositoryProvider().Provide(),
            remoteInventoryDataModule.GetRemoteInventoryItemsRepositoryProvider().Provide()));
        // Takes the pull from the provider assigned just above, so keep that assignment first. As
        // the push is built once, it also keeps that one pull for good.
        _pushInventoryUseCaseProvider = new(() => new PushInventoryUseCase(
            localInventoryDataModule.GetLocalInventoryItemsRepositoryProvider().Provide(),
            remoteInventoryDataModule.GetRemoteInventoryItemsRepositoryProvider().Provide(),
            _pullInventoryUseCaseProvider.Provide()));
        // Needs the catalog to refuse unknown items, and the local inventory to read and write the
        // amount.
        _addInventoryItemUseCaseProvider = new(() => new AddInventoryItemUseCase(
            localCatalogDataModule.GetCatalogItemsRepositoryProvider().Provide(),
            localInventoryDataModule.GetLocalInventoryItemsRepositoryProvider().Provide()));
        // Gets no local inventory repository, unlike the pull, so it has no means of its own to
        // store what it reads.
        _getRemoteInventoryUseCaseProvider = new(() => new GetRemoteInventoryUseCase(
            localCatalogDataModule.GetCatalogItemsRepositoryProvider().Provide(),
            remoteInventoryDataModule.GetRemoteInventoryItemsRepositoryProvider().Provide()));
    }

    /// <summary>
    /// Returns the same provider at each call; whether the use case is new or shared is decided by
    /// the kind of provider.
    /// </summary>
    public IProvider<IPullInventoryUseCase> GetPullInventoryUseCaseProvider() => _pullInventoryUseCaseProvider;

    public IProvider<IPushInventoryUseCase> GetPushInventoryUseCaseProvider() => _pushInventoryUseCaseProvider;

    public IProvider<IAddInventoryItemUseCase> GetAddInventoryItemUseCaseProvider() => _addInventoryItemUseCaseProvider;

    public IProvider<IGetRemoteInventoryUseCase> GetGetRemoteInventoryUseCaseProvider() => _getRemoteInventoryUseCaseProvider;
}
