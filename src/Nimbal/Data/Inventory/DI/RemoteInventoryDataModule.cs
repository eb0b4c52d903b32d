/*
 * Wires the remote inventory repository to the cloud storage and to its two translators: the
 * mapper turns documents into items, and the command writes items into drafts.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Inventory.Remote;

namespace Kestrova.Nimbal.Data.Inventory.DI;

/// <summary>Hands out the inventories of the cloud.</summary>
public interface IRemoteInventoryDataModule
{
    IProvider<IRemoteInventoryItemsRepository> GetRemoteInventoryItemsRepositoryProvider();
}

/// <inheritdoc cref="IRemoteInventoryDataModule"/>
public sealed class RemoteInventoryDataModule : IRemoteInventoryDataModule
{
    private readonly SingleInstanceProvider<IRemoteInventoryItemsRepository> _remoteInventoryItemsRepositoryProvider;

    public RemoteInventoryDataModule(ICloudCoreModule cloudCoreModule)
    {
        // Mapper and command deal with the same document fields, so a field added to one has to be
        // added to the other, or it is written and not read back.
        _remoteInventoryItemsRepositoryProvider = new(() => new RemoteInventoryItemsRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new RemoteInventoryItemFromDocumentMapper(),
            new FillOutRemoteInventoryDocumentDraftCommand()));
    }

    public IProvider<IRemoteInventoryItemsRepository> GetRemoteInventoryItemsRepositoryProvider() =>
        _remoteInventoryItemsRepositoryProvider;
}
