/*
 * Connects the repository of the cloud's wallets to the cloud storage, the command that fills
 * drafts and the mapper that reads documents. One provider is built in the constructor and handed
 * to all callers.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud.DI;
using Kestrova.Nimbal.Core.Generic;
using Kestrova.Nimbal.Data.Wallets.Remote;

namespace Kestrova.Nimbal.Data.Wallets.DI;

/// <summary>Hands out the wallets of the cloud.</summary>
public interface IRemoteWalletsDataModule
{
    IProvider<IRemoteWalletsRepository> GetRemoteWalletsRepositoryProvider();
}

/// <inheritdoc cref="IRemoteWalletsDataModule"/>
public sealed class RemoteWalletsDataModule : IRemoteWalletsDataModule
{
    private readonly SingleInstanceProvider<IRemoteWalletsRepository> _remoteWalletsRepositoryProvider;

    public RemoteWalletsDataModule(ICloudCoreModule cloudCoreModule)
    {
        // The storage is fetched inside the factory, which leaves the cloud module untouched until
        // the factory runs.
        _remoteWalletsRepositoryProvider = new(() => new RemoteWalletsRepository(
            cloudCoreModule.GetCloudStorageProvider().Provide(),
            new FillOutRemoteWalletDocumentDraftCommand(),
            new RemoteWalletFromDocumentMapper()));
    }

    public IProvider<IRemoteWalletsRepository> GetRemoteWalletsRepositoryProvider() => _remoteWalletsRepositoryProvider;
}
