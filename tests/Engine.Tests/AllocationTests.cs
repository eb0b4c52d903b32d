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
