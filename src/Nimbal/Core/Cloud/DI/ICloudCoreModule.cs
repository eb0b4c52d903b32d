namespace Kestrova.Nimbal.Core.Cloud.DI;

/// <summary>Hands out the cloud's one manager, authorization and storage.</summary>
public interface ICloudCoreModule
{
    IProvider<ICloudManager> GetCloudManagerProvider();

    IProvider<ICloudAuthorization> GetCloudAuthorizationProvider();

    IProvider<ICloudStorage> GetCloudStorageProvider();
}
