namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>Starts the cloud client, once a run.</summary>
public interface ICloudManager
{
    bool IsInitialized();

    /// <summary>True when the cloud can be used; after a failed start the next call tries again.</summary>
    Task<bool> Initialize();
}
