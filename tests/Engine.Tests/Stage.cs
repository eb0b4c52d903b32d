/*
 * Opens a headless host and a scene under a fresh numbered name, sets Root before the build
 * callback fills it, and closes the host on Dispose.
 */
namespace Kestrova.Engine.Tests;

/// <summary>A headless window with one scene whose content a test builds.</summary>
internal sealed class Stage : IDisposable
{
    private static int s_scenes;

    public Stage(Action<SceneObject> build, int width = 540, int height = 960)
    {
        Host = new HeadlessHost(width, height);
        var name = $"Stage{s_scenes++}";
        SceneLoader.Register(name, scene => build(Root = new SceneObject("Root", scene)));
        Scene = Host.Open(name);
    }

    public HeadlessHost Host { get; }

    public Scene Scene { get; }

    public SceneObject Root { get; private set; } = null!;

    public void Dispose() => Host.Dispose();
}
