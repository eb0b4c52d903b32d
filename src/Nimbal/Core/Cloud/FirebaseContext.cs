using Kestrova.Platform.Cloud;

namespace Kestrova.Nimbal.Core.Cloud;

/// <summary>The platform's handles to the hosted back end, taken when the cloud client has started.</summary>
public static class FirebaseContext
{
    private static ICloudService? s_app;
    private static ICloudAccounts? s_auth;
    private static ICloudDocuments? s_documents;

    public static bool IsAlive { get; private set; }

    public static ICloudService App => s_app ?? throw NotAlive();

    public static ICloudAccounts Auth => s_auth ?? throw NotAlive();

    public static ICloudDocuments Documents => s_documents ?? throw NotAlive();

    /// <summary>The longest wait for a query or a document.</summary>
    public static TimeSpan ReadTimeout { get; set; } = TimeSpan.FromSeconds(5);

    /// <summary>The longest wait for a write or a batch.</summary>
    public static TimeSpan WriteTimeout { get; set; } = TimeSpan.FromSeconds(5);

    /// <summary>How long a push that failed waits before it is tried again; each time twice as long.</summary>
    public static TimeSpan RepetitionPause { get; set; } = TimeSpan.FromSeconds(1);

    public static bool IsNetworkReachable => CloudPlatform.Service.IsReachable;

    /// <summary>Takes the platform's current handles.</summary>
    public static void Renew()
    {
        s_app = CloudPlatform.Service;
        s_auth = s_app.Accounts;
        s_documents = s_app.Documents;
        IsAlive = true;
    }

    internal static Exceptions.NimbalCloudException NotAlive() => new("Firebase Context is not alive!");
}
