using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Core.Cloud.DI;

/// <summary>Builds the cloud core, each piece once.</summary>
public sealed class CloudCoreModule : ICloudCoreModule
{
    private readonly SingleInstanceProvider<ICloudManager> _cloudManagerProvider;
    private readonly SingleInstanceProvider<ICloudAuthorization> _cloudAuthorizationProvider;
    private readonly SingleInstanceProvider<ICloudStorage> _cloudStorageProvider;

    public CloudCoreModule()
    {
        _cloudManagerProvider = new(() => new FirebaseCloudManager());
        _cloudAuthorizationProvider = new(() => new FirebaseCloudAuthorization(_cloudManagerProvider.Provide()));
        _cloudStorageProvider = new(
            () => new FirebaseCloudStorage(_cloudManagerProvider.Provide(), _cloudAuthorizationProvider.Provide()));
    }

    public IProvider<ICloudManager> GetCloudManagerProvider() => _cloudManagerProvider;

    public IProvider<ICloudAuthorization> GetCloudAuthorizationProvider() => _cloudAuthorizationProvider;

    public IProvider<ICloudStorage> GetCloudStorageProvider() => _cloudStorageProvider;
}
