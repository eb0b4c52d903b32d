using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Runs the same scenes, input and pixels without a window; the caller steps the clock.</summary>
public sealed class HeadlessHost : GameHost, IDisposable
{
    private const float FrameSeconds = 1 / 60f;

    private static readonly float[] s_unheard = new float[AudioClip.SampleRate];
    private readonly string _folderBefore;
    private readonly string? _ownFolder;

    /// <summary>A window of that many pixels. Player data goes to the given folder, else to one that is deleted at the end.</summary>
    public HeadlessHost(int width = 540, int height = 960, string? dataFolder = null)
    {
        _folderBefore = PlayerData.Folder;
        _ownFolder = dataFolder is null ? Directory.CreateTempSubdirectory("zandle-").FullName : null;
        PlayerData.Folder = dataFolder ?? _ownFolder!;
        Preferences.Reload();
        Device.Reload();
        Resize(width, height);
    }

    public bool HasQuit { get; private set; }

    public List<string> OpenedAddresses { get; } = [];

    /// <summary>Whether the system has a browser and a mail program.</summary>
    public bool HasPrograms { get; set; } = true;

    public override string Clipboard { get; set; } = "";

    public override void Quit() => HasQuit = true;

    /// <inheritdoc cref="GameHost.TryClose"/>
    public bool CloseWindow() => TryClose();

    public void Resize(int width, int height) => Screen.Resize(width, height);

    /// <summary>Loads a scene and steps until it lives.</summary>
    public Scene Open(string scene)
    {
        var load = SceneLoader.Load(scene);
        while (!load.IsDone)
            Step();
        if (load.Error is not null)
            throw new InvalidOperationException($"Scene \"{scene}\" did not open.", load.Error);
        Step();
        return load.Scene;
    }

    /// <summary>One frame.</summary>
    public HeadlessHost Step(float seconds = FrameSeconds)
    {
        // A test's runner may have put a context of its own in place, where what the game begins would never go on.
        SynchronizationContext.SetSynchronizationContext(MainThread.Instance);
        World.Step(seconds);
        AudioMixer.Mix(s_unheard.AsSpan(0, Math.Min(s_unheard.Length, (int)(seconds * AudioClip.SampleRate))));
        return this;
    }

    /// <summary>As many frames as that time takes.</summary>
    public HeadlessHost Run(float seconds)
    {
        for (var left = seconds; left > 0; left -= FrameSeconds)
            Step();
        return this;
    }

    /// <summary>Steps until the condition holds. Work on other threads gets real time to finish.</summary>
    public HeadlessHost Until(Func<bool> condition, float maxSeconds = 30)
    {
        var giveUp = DateTime.UtcNow.AddSeconds(Math.Max(maxSeconds, 10));
        for (var passed = 0f; !condition(); passed += FrameSeconds)
        {
            if (passed > maxSeconds)
            {
                if (DateTime.UtcNow > giveUp)
                    throw new TimeoutException($"It did not happen within {maxSeconds} seconds.");
                Thread.Sleep(1);
            }

            Step();
        }

        return this;
    }

    /// <summary>Presses and lets go at a point of the world: (0, 0) is the window's centre, y grows upward.</summary>
    public HeadlessHost Tap(Vector2 at)
    {
        Press(at);
        Step();
        return Release(at);
    }

    public HeadlessHost Tap(SceneObject item) => Tap(item.Transform.WorldRect.Center);

    public HeadlessHost Tap(Component component) => Tap(component.Object);

    public HeadlessHost Press(Vector2 at)
    {
        Input.Point(Input.PointerAction.Down, at);
        return Step();
    }

    public HeadlessHost Move(Vector2 to)
    {
        Input.Point(Input.PointerAction.Move, to);
        return Step();
    }

    public HeadlessHost Release(Vector2 at)
    {
        Input.Point(Input.PointerAction.Up, at);
        return Step();
    }

    public HeadlessHost Drag(Vector2 from, Vector2 to, int frames = 12)
    {
        Press(from);
        for (var i = 1; i <= frames; i++)
            Move(Vector2.Lerp(from, to, i / (float)frames));
        return Release(to);
    }

    public HeadlessHost Wheel(Vector2 at, float steps)
    {
        Input.Point(Input.PointerAction.Scroll, at, new(0, steps));
        return Step();
    }

    public HeadlessHost Press(Key key)
    {
        Input.Press(key);
        return Step();
    }

    /// <summary>Types into the field that has the keyboard; \b, \t and \r stand for the keys.</summary>
    public HeadlessHost Type(string text)
    {
        Input.Type(text);
        return Step();
    }

    public HeadlessHost SetFocus(bool focused)
    {
        World.NotifyFocus(focused);
        return this;
    }

    public HeadlessHost SetPaused(bool paused)
    {
        World.NotifyPause(paused);
        return this;
    }

    /// <summary>What a window's mouse pointer would look like now.</summary>
    public static PointerShape Pointer => Hover.Shape;

    /// <summary>Whether a window would draw another frame now.</summary>
    public static bool WouldDraw => World.MustDraw;

    /// <summary>The window's picture as a PNG file's content.</summary>
    public byte[] Picture()
    {
        using var screen = Snapshot.OfScreen();
        World.MustDraw = false;
        return screen.ToPng();
    }

    /// <summary>The window's picture row by row, each pixel as red, green, blue and opacity.</summary>
    public byte[] Pixels()
    {
        using var screen = Snapshot.OfScreen();
        World.MustDraw = false;
        return screen.Image(Screen.PixelWidth, Screen.PixelHeight).PeekPixels().GetPixelSpan().ToArray();
    }

    public void SavePicture(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        File.WriteAllBytes(path, Picture());
    }

    /// <summary>The colour of one pixel of the window, counted from the upper left.</summary>
    public Color PixelAt(int x, int y)
    {
        using var screen = Snapshot.OfScreen();
        var pixel = screen.Image(Screen.PixelWidth, Screen.PixelHeight).PeekPixels().GetPixelColor(x, y);
        return new(pixel.Red / 255f, pixel.Green / 255f, pixel.Blue / 255f, pixel.Alpha / 255f);
    }

    public void Dispose()
    {
        EndGame();
        PlayerData.Folder = _folderBefore;
        Preferences.Reload();
        if (_ownFolder is not null && Directory.Exists(_ownFolder))
            Directory.Delete(_ownFolder, recursive: true);
    }

    protected override Task<bool> OpenInSystem(string address)
    {
        if (HasPrograms)
            OpenedAddresses.Add(address);
        return Task.FromResult(HasPrograms);
    }
}
