/*
 * Checks that an exception in one component, listener or handler reaches the log while the rest of
 * the game carries on. Each test builds a small scene through Stage, drives it with the host's
 * steps and pointer calls, and then looks at pixels, counters and the lines gathered in _errors.
 * The constructor and Dispose hook Read onto the static log event around each test, because xUnit
 * creates a new instance of the class per test. The private components at the end supply the
 * faults.
 */
using System.Numerics;

namespace Kestrova.Engine.Tests;

/// <summary>What a fault in one place does to the rest of the game: nothing.</summary>
public sealed class FaultTests : IDisposable
{
    private readonly List<string> _errors = [];

    public FaultTests() => EngineLog.Written += Read;

    public void Dispose() => EngineLog.Written -= Read;

    [Fact]
    public void What_cannot_be_laid_out_or_drawn_is_logged_and_the_others_show()
    {
        using var stage = new Stage(static root =>
        {
            root.Add<BrokenLayout>();
            new SceneObject("Broken", root).Add<BrokenMesh>();
            new SceneObject("Sound", root).Add<Panel>(static panel => panel.Color = Color.Black);
        });

        // The sound panel is built last, so its black pixel shows that neither the layout fault
        // nor the mesh fault before it ended the frame.
        Assert.Equal(Color.Black, stage.Host.PixelAt(100, 100));
        Assert.Contains(_errors, static error => error.Contains("from layout"));
        Assert.Contains(_errors, static error => error.Contains("from mesh"));

        // With the list emptied, a second look at the same unchanged scene shows that a failed
        // mesh is not built again for each picture.
        _errors.Clear();
        stage.Host.PixelAt(100, 100);
        Assert.DoesNotContain(_errors, static error => error.Contains("from mesh"));
    }

    [Fact]
    public void A_scene_lives_although_somebody_who_waited_for_it_fails()
    {
        using var stage = new Stage(static _ => { });
        var load = SceneLoader.Load(stage.Scene.Name);
        var heard = false;
        load.Completed += static _ => throw new InvalidOperationException("from listener");
        load.Completed += _ => heard = true;
        // The load is only requested above, so both listeners are attached before this step
        // completes it. The throwing one comes first, and heard proves that the second is still
        // called.
        stage.Host.Step();

        Assert.True(heard && load.Scene is { IsValid: true, IsActivated: true });
        Assert.Single(_errors, static error => error.Contains("from listener"));
    }

    [Fact]
    public void A_list_that_vanishes_under_the_finger_hears_no_more_of_it()
    {
        using var stage = new Stage(static root =>
        {
            root.Add<Panel>();
            root.Add<Vanishing>();
        });
        stage.Host.Drag(Vector2.Zero, new(0, 400));

        // The first OnDrag hides its own object, so the count stays at 1 although the finger goes
        // on to 400.
        Assert.Equal(1, stage.Root.Get<Vanishing>()!.Drags);
        Assert.Empty(_errors);
    }

    [Fact]
    public void Waiting_for_no_time_still_lets_the_frame_end()
    {
        using var host = new HeadlessHost();
        var rounds = 0;
        _ = Wait();
        // One round per step is expected. If a delay of 0 finished at once, the loop would run to
        // its bound of 100 before the first step.
        host.Step().Step().Step();

        Assert.Equal(3, rounds);

        async Task Wait()
        {
            while (rounds < 100)
            {
                await Clock.Delay(0);
                rounds++;
            }
        }
    }

    private void Read(LogLevel level, string text) => _errors.Add(text);

    private sealed class BrokenLayout : Component, ILayoutController
    {
        public void LayOutHorizontally() => throw new InvalidOperationException("from layout");

        public void LayOutVertically()
        {
        }
    }

    private sealed class BrokenMesh : MeshGraphic
    {
        protected override void BuildMesh(MeshBuilder mesh) => throw new InvalidOperationException("from mesh");
    }

    private sealed class Vanishing : Component, IDragHandler
    {
        public int Drags { get; private set; }

        public void OnDragBegin(PointerEvent pointer)
        {
        }

        public void OnDrag(PointerEvent pointer)
        {
            Drags++;
            Object.SetActive(false);
        }

        public void OnDragEnd(PointerEvent pointer)
        {
        }
    }
}
