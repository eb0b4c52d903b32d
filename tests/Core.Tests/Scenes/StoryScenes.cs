/*
 * Provides the small game that the scene tests play: StoryGame sets up a headless host, registers
 * the scenes and offers short calls to open and find them. The scenes derive from StoryScene,
 * which writes each hook into a shared journal and can be told to throw in one of them. Journal,
 * faults and transition time are static, so a test can set them before a scene exists, and each
 * new StoryGame resets them. A test usually calls Start, opens scenes, calls Settle, and then
 * reads Open or Journal.
 */
using Kestrova.Core.Animations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Scenes;

/// <summary>A game of small scenes that write down what happens to them.</summary>
internal sealed class StoryGame : IDisposable
{
    private readonly HeadlessHost _host = new(108, 192);

    public StoryGame()
    {
        // The static state would otherwise carry lines, faults and delays over from the previous
        // test.
        StoryScene.Reset();
        foreach (var name in new[] { "Menu", "Game", "Shop" })
            SceneLoader.Register(name, Build<StoryScene>);

        // Pages and dialogs are registered by type and found by the name in their SceneAttributes.
        // They need no content, so the builder does nothing.
        SceneRegistry.Register<PageA>(static _ => { });
        SceneRegistry.Register<PageB>(static _ => { });
        SceneRegistry.Register<DialogA>(static _ => { });
        SceneRegistry.Register<DialogB>(static _ => { });
        // This scene loads without error but holds no controller, and the next one throws while it
        // is built. They stand for two ways in which opening can fail.
        SceneLoader.Register("Empty", static scene => _ = new SceneObject("Nothing", scene));
        SceneLoader.Register("Unbuildable", static _ => throw new InvalidOperationException("The layout is broken."));
    }

    public HeadlessHost Host => _host;

    public SceneManager Manager => SceneManager.Instance;

    public List<string> Journal => StoryScene.Journal;

    /// <summary>
    /// Gives name and level of each node in tree order, as in "Menu:0 PageA:-10", so one string
    /// checks both what is open and how it is stacked.
    /// </summary>
    public string Open => string.Join(' ', Manager.GetHierarchyTree().Select(static node => $"{node.Endpoint}:{node.Level}"));

    public StoryGame Start(string screen = "Menu")
    {
        _host.Open(screen);
        // The lines of the first scene's opening are dropped, so a test sees only what it causes
        // itself.
        Journal.Clear();
        return this;
    }

    public bool Screen(string name, Bundle? args = null) => Manager.OpenScene(OpenSceneParams.CreateParams(name).SetSceneArgs(args).Create());

    public bool Page(string name, string parent) => Manager.OpenScene(OpenSceneParams.CreateParams(name).SetParent(this[parent]).Create());

    public bool Dialog(string name, string? parent = null, bool fullscreen = false) => Manager.OpenScene(
        OpenSceneParams.CreateDialogParams(name).SetParent(parent is null ? null : this[parent]).SetFullscreenDialog(fullscreen).Create());

    /// <summary>
    /// The scene must be in the tree: the marks after the calls only silence the compiler, and a
    /// missing name ends in an exception. While a scene is loading its controller may not be there
    /// yet, so let frames pass first.
    /// </summary>
    public StoryScene this[string name] => (StoryScene)Manager.FindNodeInHierarchy(node => node.Endpoint == name)!.Controller!;

    public StoryGame Settle()
    {
        // The first 0.1 seconds give a fresh request time to begin; without them the check could
        // pass before anything has started. After that it waits up to 5 seconds until no node has
        // an active transaction.
        _host.Run(0.1f).Until(() => Array.TrueForAll(Manager.GetHierarchyTree(), static node => node.ActiveTransaction == TransactionVariant.None), 5);
        return this;
    }

    public void Dispose() => _host.Dispose();

    private static void Build<T>(Scene scene) where T : SceneController, new()
    {
        var root = new SceneObject("Root", scene);
        var canvas = root.Add<Canvas>();
        // The canvas is added first, so that the controller can be given it as its renderer while
        // being added.
        root.Add<T>(controller => controller.SceneRenderer = canvas);
    }
}

[SceneAttributes("PageA")]
internal sealed class PageA : StoryScene;

[SceneAttributes("PageB")]
internal sealed class PageB : StoryScene;

[SceneAttributes("DialogA")]
internal sealed class DialogA : StoryScene;

[SceneAttributes("DialogB")]
internal sealed class DialogB : StoryScene;

internal class StoryScene : SceneController, ISceneTransition
{
    public static List<string> Journal { get; } = [];

    /// <summary>Which hook of which scene throws, as in "Game create".</summary>
    public static HashSet<string> Faults { get; } = [];

    /// <summary>How long scenes take to come and to go.</summary>
    public static float TransitionSeconds { get; set; }

    public static void Reset()
    {
        Journal.Clear();
        Faults.Clear();
        TransitionSeconds = 0;
    }

    /// <summary>
    /// The line is written when the way in begins; the operation completes only after
    /// TransitionSeconds.
    /// </summary>
    public TransitionOperation SceneIn(string fromScene) => Transition($"in from {fromScene}");

    public TransitionOperation SceneOut(string toScene) => Transition($"out to {toScene}");

    protected override void OnCreateScene() => Note("create");

    protected override void OnStartScene() => Note("start");

    protected override void OnEnableSecene() => Note("enable");

    protected override void OnDisableScene() => Note("disable");

    protected override void OnDestroyScene() => Note("destroy");

    protected override void OnResumeScene() => Note("resume");

    protected override void OnSceneFocus(bool focus) => Note(focus ? "focus" : "blur");

    protected override void OnExitScene() => Note("exit");

    protected override void OnBackButtonPressed() => Note("back");

    protected override void OnEnteredScene() => Note("entered");

    /// <summary>
    /// Without a "level" argument the line reads "args 0".
    /// </summary>
    protected override void OnReceiveSceneArgs() => Note("args " + Args.Get("level", 0));

    /// <summary>
    /// If the dialog closed without setting a result, "none" is written.
    /// </summary>
    protected override void OnDialogResult(SceneController dialog) => Note($"result of {dialog.SceneName}: {dialog.GetSceneResult("none")}");

    /// <summary>
    /// With no children left the line ends in a space after "children".
    /// </summary>
    protected override void OnChildHierarchyChanged(IReadOnlyList<SceneNode> children) =>
        Note("children " + string.Join(',', children.Select(static node => node.Endpoint)));

    private TransitionOperation Transition(string what)
    {
        // With no scene to name, the text would end in a space. Trimming makes the line "DialogA
        // out to", and a fault has to be written the same way.
        Note(what.TrimEnd());
        // The delay is posted on this controller, so it runs in real time, and even 0 seconds
        // complete no sooner than the next frame.
        return new(operation => PostDelay(operation.Complete, TransitionSeconds));
    }

    private void Note(string what)
    {
        // The line is written before the fault is thrown, so the journal also shows hooks that
        // failed. A fault must match the whole line, as in "Menu out to Game".
        Journal.Add($"{SceneName} {what}");
        if (Faults.Contains($"{SceneName} {what}"))
            throw new InvalidOperationException($"{SceneName} cannot {what}.");
    }
}
