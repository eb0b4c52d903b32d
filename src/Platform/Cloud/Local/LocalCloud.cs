using Kestrova.Engine;

namespace Kestrova.Platform.Cloud.Local;

/// <summary>
/// The hosted back end in a file: one device's view of a cloud that other devices, in this process or in others, may
/// share by naming the same folder.
/// </summary>
public sealed class LocalCloud : ICloudService
{
    private readonly CloudStore _store;
    private readonly LocalAccounts _accounts;
    private readonly LocalIdentityProvider _identities;

    /// <param name="cloudFolder">Where the shared cloud keeps its file.</param>
    /// <param name="deviceFolder">Where this device keeps its session and what it has not sent yet.</param>
    /// <param name="time">The server's clock.</param>
    public LocalCloud(string cloudFolder, string deviceFolder, TimeProvider? time = null)
    {
        _store = new CloudStore(cloudFolder);
        Server = new CloudServer(_store, time);
        Device = new DeviceStore(Path.Combine(deviceFolder, "cloud-device.json"));
        Outbox = new Outbox(this);
        _accounts = new LocalAccounts(this);
        _identities = new LocalIdentityProvider(this);
        Documents = new LocalDocuments(this);
        Configuration = new LocalConfiguration(Conditions, Path.Combine(cloudFolder, "remote_config.json"));
        Messages = new LocalMessages(Conditions);
        if (GameHost.Current is { } host)
            host.Ended += Close;
        Outbox.Send();
    }

    public CloudConditions Conditions { get; } = new();

    public IIdentityDialog IdentityDialog { get; set; } = new AnsweringDialog();

    public bool IsReachable => !Conditions.IsOffline;

    public Task WhenReachable() => Conditions.WhenOnline();

    public ICloudAccounts Accounts => _accounts;

    public ICloudDocuments Documents { get; }

    public ICloudConfiguration Configuration { get; }

    public LocalMessages Messages { get; }

    ICloudMessages ICloudService.Messages => Messages;

    public IGoogleSignIn GoogleSignIn => _identities;

    public ISocialNetwork SocialNetwork => _identities;

    internal CloudServer Server { get; }

    internal DeviceStore Device { get; }

    internal Outbox Outbox { get; }

    internal StoredSession? Session => _accounts.Session;

    /// <summary>The game has ended: nothing is written any more, and what is in the outbox waits for the next start.</summary>
    internal bool IsClosed { get; private set; }

    /// <summary>The cloud of this player, in the player's data folder unless the game's setting CLOUD names one that devices share.</summary>
    public static LocalCloud OfThisPlayer()
    {
        var shared = ThisGame.Setting("CLOUD");
        return new LocalCloud(
            shared is null ? PlayerData.PathOf("cloud") : Path.GetFullPath(shared),
            PlayerData.PathOf("session"));
    }

    /// <summary>The local cloud has nothing to install: it is available when its file can be used.</summary>
    public async Task<bool> CheckAvailability()
    {
        await Conditions.Pass().ConfigureAwait(false);
        return await Task.Run(() => Server.IsUsable()).ConfigureAwait(false);
    }

    /// <summary>Writes as the service itself, for what players may only read: tournaments and their seasons.</summary>
    public Task WriteAsServer(params IReadOnlyList<CloudWrite> writes)
    {
        var stored = LocalDocuments.ToStored(writes);
        return Task.Run(() => Server.ApplyAsServer(stored));
    }

    /// <summary>Waits for what is being written, and stores what has not been sent.</summary>
    public void Close()
    {
        IsClosed = true;
        _store.Close();
        Device.Close();
    }
}
