/*
 * Lets the cloud server be chosen and lists those on offer. Both setters go through Change, which
 * clears the Firebase sign-in if the active host has become another.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Config;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BrindleHostSettingsRepository : IHostSettingsRepository
{
    public void SetDefaultHost(string defaultHost) => Change(provider => provider.DefaultHost = defaultHost);

    public void SetActiveHost(string host) => Change(provider => provider.ActiveHost = host);

    public List<CloudHost> GetCloudHosts()
    {
        // Read once, so both entries are compared with the same host. If the active host is
        // neither of them, neither is marked.
        var active = DefaultHostProvider.Instance.ActiveHost;
        return
        [
            Describe(BrindleConfig.Instance.FirebaseProductionHost, "Production Cloud"),
            Describe(BrindleConfig.Instance.FirebaseSanboxHost, "Sandbox Cloud"),
        ];

        CloudHost Describe(string host, string name) => new(host, name, host == active);
    }

    /// <summary>Whoever is signed in at one server is unknown at another.</summary>
    private static void Change(Action<DefaultHostProvider> change)
    {
        var provider = DefaultHostProvider.Instance;
        // Has to be read before the change, or there would be nothing to compare with. Setting the
        // host that is already active therefore keeps the sign-in, and so does a new default that
        // leaves ActiveHost as it was.
        var before = provider.ActiveHost;
        change(provider);
        if (provider.ActiveHost == before)
            return;

        FirebaseClient.DefaultInstance.Clear();
        Log.PublicInfo("invalidate host authorization");
    }
}
