using Kestrova.Nimbal.Core.Generic;

namespace Kestrova.Nimbal.Core.Cloud.DI;

/// <summary>Builds the cloud core, each piece once.</summary>
public sealed class CloudCoreModule : ICloudCoreModule
{
    private readonly IProvider<ICloudManager> _cloudManagerProvider;
    private readonly IProvider<ICloudAuthorization> _cloudAuthorizationProvider;
    private readonly IProvider<ICloudStorage> _cloudStorageProvider;

    public CloudCoreModule()
    {
        _cloudManagerProvider = Single<ICloudManager>(() => new FirebaseCloudManager());
        _cloudAuthorizationProvider = Single<ICloudAuthorization>(() => new FirebaseCloudAuthorization(_cloudManagerProvider.Provide()));
        _cloudStorageProvider = Single<ICloudStorage>(
            () => new FirebaseCloudStorage(_cloudManagerProvider.Provide(), _cloudAuthorizationProvider.Provide()));
    }

    public IProvider<ICloudManager> GetCloudManagerProvider() => _cloudManagerProvider;

    public IProvider<ICloudAuthorization> GetCloudAuthorizationProvider() => _cloudAuthorizationProvider;

    public IProvider<ICloudStorage> GetCloudStorageProvider() => _cloudStorageProvider;

    private static SingleInstanceProvider<T> Single<T>(Func<T> create) => new(new Factory<T>(create));
}
