using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Tests;

/// <summary>A whole game without a window: started like the real one, with a cloud and player data of its own.</summary>
/// <typeparam name="TGame">The game itself, so that a scene can be told in one go.</typeparam>
internal abstract class WindowlessGame<TGame> : IDisposable
    where TGame : WindowlessGame<TGame>
{
    private readonly string _launcher;
    private readonly bool _ownsFolder;

    /// <param name="launcher">The first scene, which waits for the cloud.</param>
    /// <param name="folder">That of a player who comes back; without it he starts for the first time.</param>
    /// <param name="device">Players of one folder who have a device each meet in its cloud.</param>
    protected WindowlessGame(string launcher, string? folder, int width, int height, string device)
    {
        _launcher = launcher;
        (Folder, _ownsFolder) = (folder ?? Directory.CreateTempSubdirectory("windowless-game-").FullName, folder is null);
        Host = new HeadlessHost(width, height, Path.Combine(Folder, device));
        CloudPlatform.Device = new LocalCloud(Path.Combine(Folder, "cloud"), Path.Combine(Folder, $"{device}-account"));
        AnalyticsPlatform.Device = Analytics;
        EngineLog.Written += OnWritten;
    }

    public HeadlessHost Host { get; }

    public LocalAnalytics Analytics { get; } = new();

    public HouseAds Ads => (HouseAds)AdPlatform.Device;

    /// <summary>What the game reported as errors.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>The scene on top, by name.</summary>
    public string? Top => SceneManager.Instance.GetTopNode()?.Endpoint;

    protected string Folder { get; }

    public T Scene<T>() where T : SceneController =>
        (T)SceneManager.Instance.GetHierarchyTree().Select(static node => node.Controller).First(static scene => scene is T)!;

    /// <summary>Steps until a scene of that name is on top and has come to rest.</summary>
    public TGame UntilOpen(string endpoint)
    {
        Host.Until(() => IsOpen(endpoint));
        return (TGame)this;
    }

    public void Dispose()
    {
        Host.Dispose();
        Release();
        EngineLog.Written -= OnWritten;
        if (_ownsFolder)
            Directory.Delete(Folder, recursive: true);
    }

    protected bool IsOpen(string endpoint)
    {
        // The launcher loses patience by the host's clock, but the cloud works by the real one.
        if (Top == _launcher)
            Thread.Sleep(16);
        return SceneManager.Instance.GetTopNode() is { ActiveTransaction: TransactionVariant.None } top && top.Endpoint == endpoint;
    }

    /// <summary>Lets go of the player's data, before they are deleted.</summary>
    protected virtual void Release()
    {
    }

    private void OnWritten(LogLevel level, string line)
    {
        lock (Faults)
        {
            if (level == LogLevel.Error)
                Faults.Add(line);
        }
    }
}
