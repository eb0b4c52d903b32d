namespace Kestrova.Platform.Cloud;

/// <summary>The hosted back end as the game sees it: accounts, and the documents they may read and write.</summary>
public interface ICloudService
{
    /// <summary>Whether a network leads to it at the moment.</summary>
    bool IsReachable { get; }

    /// <summary>Ends as soon as a network leads to it.</summary>
    Task WhenReachable();

    ICloudAccounts Accounts { get; }

    ICloudDocuments Documents { get; }

    ICloudConfiguration Configuration { get; }

    ICloudMessages Messages { get; }

    /// <summary>Checks that this device can use the service at all, and repairs what it can.</summary>
    Task<bool> CheckAvailability();
}
