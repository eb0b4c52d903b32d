using Kestrova.Brindle;
using Kestrova.Common.Presentation;
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Platform.Ads;
using Kestrova.Platform.Analytics;
using Kestrova.Platform.Cloud;
using Kestrova.Platform.Cloud.Local;

namespace Kestrova.Common.Tests.Presentation;

/// <summary>The whole tile game without a window: started like the real one, with a cloud and player data of its own.</summary>
internal sealed class RunningBrindle : IDisposable
{
    private readonly string _folder;
    private readonly bool _ownsFolder;

    /// <param name="folder">That of a player who comes back; without it he starts for the first time.</param>
    /// <param name="prepare">Sets up player data and the device before the game starts.</param>
    public RunningBrindle(string? folder = null, int width = 540, int height = 960, Action<RunningBrindle>? prepare = null)
    {
        (_folder, _ownsFolder) = (folder ?? Directory.CreateTempSubdirectory("brindle-game-").FullName, folder is null);
        Host = new HeadlessHost(width, height, Path.Combine(_folder, "phone"));
        CloudPlatform.Device = new LocalCloud(Path.Combine(_folder, "cloud"), Path.Combine(_folder, "account"));
        AnalyticsPlatform.Device = Analytics;
        EngineLog.Written += OnWritten;
        BrindleGame.Install();
        prepare?.Invoke(this);
        Host.Open(LauncherScene.Endpoint);
    }

    public HeadlessHost Host { get; }

    public LocalAnalytics Analytics { get; } = new();

    public HouseAds Ads => (HouseAds)AdPlatform.Device;

    /// <summary>What the game reported as errors.</summary>
    public List<string> Faults { get; } = [];

    public ICommonApplication Application => ICommonApplication.Impl.Instance!;

    /// <summary>The scene on top, by name.</summary>
    public string? Top => SceneManager.Instance.GetTopNode()?.Endpoint;

    public T Scene<T>() where T : SceneController =>
        (T)SceneManager.Instance.GetHierarchyTree().Select(static node => node.Controller).First(static scene => scene is T)!;

    /// <summary>Steps until a scene of that name is on top and has come to rest.</summary>
    public RunningBrindle UntilOpen(string endpoint)
    {
        Host.Until(() => IsOpen(endpoint));
        return this;
    }

    /// <summary>Steps until the player can choose what to play.</summary>
    public RunningBrindle UntilHome()
    {
        Host.Until(() => IsOpen(MainMenuScene.Endpoint) && Scene<MainMenuScene>().ActivePage != MainMenuPage.None);
        return this;
    }

    /// <summary>Steps until something that a real server does has happened: it works by the real clock.</summary>
    public RunningBrindle UntilServed(Func<bool> condition)
    {
        var end = Environment.TickCount64 + 20_000;
        while (!condition())
        {
            if (Environment.TickCount64 > end)
                throw new TimeoutException("The server does not answer.");
            Host.Step();
            Thread.Sleep(5);
        }

        return this;
    }

    public void Dispose()
    {
        Host.Dispose();
        EngineLog.Written -= OnWritten;
        if (_ownsFolder)
            Directory.Delete(_folder, recursive: true);
    }

    private bool IsOpen(string endpoint)
    {
        // The launcher loses patience by the host's clock, but the cloud works by the real one.
        if (Top == LauncherDialogScene.Endpoint)
            Thread.Sleep(16);
        return SceneManager.Instance.GetTopNode() is { ActiveTransaction: TransactionVariant.None } top && top.Endpoint == endpoint;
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
