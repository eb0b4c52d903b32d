/*
 * Checks when the lifecycle hooks of components run and what happens to scenes that are kept, held
 * back, unloaded or broken. Recorder writes every hook it receives into the static list s_calls,
 * and the tests compare that list with the expected order. Named attaches a recorder to an object
 * and returns the object, so it can be used inside a scene's build callback. Some tests step the
 * host first, because loading, unloading and updating happen in frames.
 */
using System.Collections;

namespace Kestrova.Engine.Tests;

public sealed class LifecycleTests
{
    /// <summary>
    /// Static so that the nested recorders can reach it without a reference to the test. The
    /// constructor empties it because xUnit creates one instance per test and the list would
    /// otherwise carry over.
    /// </summary>
    private static readonly List<string> s_calls = [];

    public LifecycleTests() => s_calls.Clear();

    [Fact]
    public void Hooks_run_in_their_order_and_parents_come_first()
    {
        // Named returns the root itself, so the recorder called "parent" sits on the root and the
        // one called "child" on an object below it.
        using var stage = new Stage(root => new SceneObject("Child", Named(root, "parent")).Add<Recorder>(child => child.Name = "child"));
        stage.Root.SetActive(false);
        stage.Root.SetActive(true);
        stage.Root.Destroy();

        // Creating, enabling, starting, updating and hiding go from parent to child, but
        // destroying finishes the child before it touches the parent. Being shown again brings no
        // second "started", and no frame runs after it, so no update follows either.
        Assert.Equal(
            [
                "parent created", "parent enabled", "child created", "child enabled", "parent started", "child started", "parent updated", "child updated",
                "parent disabled", "child disabled", "parent enabled", "child enabled",
                "child disabled", "child destroyed", "parent disabled", "parent destroyed",
            ],
            WithoutRepeatedUpdates());
    }

    [Fact]
    public void An_object_that_was_never_active_is_neither_created_nor_destroyed()
    {
        // The root is hidden while the scene is still being built, before any hook could run.
        // Destroying it later must then stay silent too.
        using var stage = new Stage(root => Named(root, "sleeper").SetActive(false));
        stage.Host.Run(0.1f);
        stage.Root.Destroy();

        Assert.Empty(s_calls);
    }

    [Fact]
    public void Whoever_is_gone_no_longer_holds_the_time()
    {
        using var stage = new Stage(static root => new SceneObject("Child", root).Add<Panel>());
        // The hold is tied to the panel, and nobody releases it by hand. Destroying the panel's
        // parent has to bring the time scale back to 1.
        Clock.Hold(stage.Root.Children[0].Get<Panel>()!, held: true);
        Assert.Equal(0, Clock.TimeScale);

        stage.Root.Destroy();

        Assert.Equal(1, Clock.TimeScale);
    }

    [Fact]
    public void A_component_that_throws_is_logged_and_stops_nobody_else()
    {
        List<string> errors = [];
        void Read(LogLevel level, string text) => errors.Add(text);
        EngineLog.Written += Read;
        using var stage = new Stage(root =>
        {
            root.Add<Thrower>();
            // The recorder shares the root with the thrower, so its update proves that a fault
            // does not even stop the other components of the same object.
            Named(root, "other");
        });
        stage.Host.Step();
        // The log event is static and would go on calling Read after this test if it stayed
        // attached.
        EngineLog.Written -= Read;

        Assert.Contains("other updated", s_calls);
        Assert.Contains(errors, static text => text.Contains("from update"));
        Assert.Contains(errors, static text => text.Contains("from routine"));
    }

    [Fact]
    public void Kept_objects_outlive_their_scene_and_the_others_go_with_it()
    {
        SceneObject? kept = null;
        using var stage = new Stage(root =>
        {
            Named(root, "scene");
            kept = new SceneObject("Kept");
            Named(kept, "kept");
        });
        kept!.KeepAcrossScenes();
        var unload = SceneLoader.Unload(stage.Scene);
        // Unloading is only requested above and is carried out in this step.
        stage.Host.Step();

        Assert.True(unload.IsDone);
        Assert.False(stage.Scene.IsValid);
        Assert.Contains("scene destroyed", s_calls);
        Assert.False(kept.IsDestroyed);
    }

    [Fact]
    public void A_scene_whose_activation_is_held_back_is_built_but_does_not_live()
    {
        using var stage = new Stage(static _ => { });
        SceneLoader.Register("Held", scene => Named(new SceneObject("Root", scene), "held"));
        var load = SceneLoader.Load("Held");
        // Load returns before the scene is built, so the activation can still be held back here.
        load.AllowActivation = false;
        stage.Host.Run(0.2f);
        Assert.Single(load.Scene.Roots);
        Assert.Empty(s_calls);

        load.AllowActivation = true;
        // Allowing the activation takes effect inside the assignment, without another step. That
        // is why the list below holds "created" and "enabled" but not yet "started".
        Assert.True(load.IsDone);
        Assert.Equal(["held created", "held enabled"], s_calls);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_reports_it_and_leaves_nothing_behind()
    {
        using var stage = new Stage(static _ => { });
        SceneLoader.Register("Broken", static scene =>
        {
            // One object exists already when the build fails, so there is something to leave
            // behind. The exception ends up in load.Error instead of coming out of Step.
            _ = new SceneObject("Half", scene);
            throw new InvalidOperationException("no such picture");
        });
        var load = SceneLoader.Load("Broken");
        stage.Host.Step();

        Assert.Equal("no such picture", load.Error?.Message);
        Assert.DoesNotContain(load.Scene, SceneLoader.Loaded);
    }

    [Fact]
    public void A_template_copy_is_whole_before_it_lives()
    {
        var template = new Template<Recorder>(static parent => Named(new SceneObject("Copy", parent), "unnamed").Get<Recorder>()!);
        using var stage = new Stage(static _ => { });
        // The callback renames the copy before its hooks run. If they ran earlier, the list would
        // show "unnamed created".
        var copy = template.Create(stage.Root, static copy => copy.Name = "copy");

        Assert.Equal(["copy created", "copy enabled"], s_calls);
        Assert.Equal(stage.Root, copy.Object.Parent);
    }

    private static SceneObject Named(SceneObject item, string name)
    {
        item.Add<Recorder>(recorder => recorder.Name = name);
        return item;
    }

    /// <summary>The frames that passed meanwhile repeat the updates; only their first round tells something.</summary>
    private static List<string> WithoutRepeatedUpdates()
    {
        HashSet<string> updates = [];
        // HashSet.Add returns false for a text it already holds, so the first "parent updated"
        // stays in its place and later ones drop out. Other calls may repeat, as "parent enabled"
        // does after being shown again.
        return [.. s_calls.Where(call => !call.EndsWith("updated", StringComparison.Ordinal) || updates.Add(call))];
    }

    private sealed class Recorder : Component
    {
        public string Name { get; set; } = "";

        /// <summary>
        /// The name is read when a hook runs, so it must be set before the object comes alive, as
        /// the callback of Add does.
        /// </summary>
        protected override void OnCreated() => s_calls.Add($"{Name} created");
        protected override void OnEnabled() => s_calls.Add($"{Name} enabled");
        protected override void OnStarted() => s_calls.Add($"{Name} started");
        protected override void OnUpdate() => s_calls.Add($"{Name} updated");
        protected override void OnDisabled() => s_calls.Add($"{Name} disabled");
        protected override void OnDestroyed() => s_calls.Add($"{Name} destroyed");
    }

    private sealed class Thrower : Component
    {
        protected override void OnStarted() => StartRoutine(Steps());

        protected override void OnUpdate() => throw new InvalidOperationException("from update");

        private static IEnumerator Steps()
        {
            // Waiting one frame first moves the exception out of OnStarted and into the resumed
            // routine, which is a separate path to the log.
            yield return null;
            throw new InvalidOperationException("from routine");
        }
    }
}
