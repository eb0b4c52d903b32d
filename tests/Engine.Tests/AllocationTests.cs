/*
 * Holds the engine to its memory budget by counting the bytes that the current thread allocates
 * over many frames. Each test builds a stage, plays some frames to warm up, and only then
 * measures, so that what is set up once does not count.
 */
using System.Collections;
using SkiaSharp;

namespace Kestrova.Engine.Tests;

public sealed class AllocationTests
{
    [Fact]
    public void Steady_frames_leave_nothing_for_the_garbage_collector()
    {
        using var stage = new Stage(static root =>
        {
            root.Add<Mover>();
            new SceneObject("Card", root).Add<Panel>(static panel => panel.CornerRadius = 20);
            new SceneObject("Digit", root).Add<TextLabel>(static label => label.Text = "5");
        });
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        // First frames may fill caches and compile code. The 1000 frames after them must allocate
        // nothing at all, drawing included.
        Play(200);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(1000);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                World.Step(1 / 60.0);
                Renderer.Draw(surface.Canvas, 540, 960);
            }
        }
    }

    [Fact]
    public void A_text_that_changes_has_only_itself_measured_anew()
    {
        List<TextLabel> rows = [];
        using var stage = new Stage(root =>
        {
            var column = new SceneObject("Column", root);
            column.Add<ColumnLayout>();
            for (var i = 0; i < 200; i++)
                rows.Add(new SceneObject("Row", column).Add<TextLabel>(label => (label.Text, label.Wrap) = ($"What the row number {i} has to tell", i % 2 == 0)));
        });
        Play(20);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Play(100);

        // An average per frame: with 200 rows, 5,000 bytes leave 25 for each, too little to
        // measure them all anew.
        Assert.InRange((GC.GetAllocatedBytesForCurrentThread() - before) / 100, 0, 5_000);

        void Play(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                // The text differs in each frame, also across the two runs, as the warm-up ends on
                // "0:59" and the next begins with "1:00".
                rows[7].Text = i % 2 == 0 ? "1:00" : "0:59";
                World.Step(1 / 60.0);
            }
        }
    }

    /// <summary>
    /// Keeps a routine and a moving transform busy, so the steady frames are not idle ones.
    /// </summary>
    private sealed class Mover : Component
    {
        protected override void OnStarted() => StartRoutine(Forever());

        protected override void OnUpdate() => Transform.AnchoredPosition += new System.Numerics.Vector2(0.01f, 0);

        private static IEnumerator Forever()
        {
            while (true)
                yield return null;
        }
    }
}
