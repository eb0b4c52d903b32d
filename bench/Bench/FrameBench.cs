/*
 * Runs whole frames, a step of the world and then a drawing, over the digit board that
 * BoardPaintBench sets up and tears down. Open adds Mover to that board's root, where it shifts
 * the cells in each update and keeps a routine alive that never ends.
 */
using System.Collections;
using BenchmarkDotNet.Attributes;
using Kestrova.Engine;

namespace Kestrova.Bench;

/// <summary>A frame of steady play: 300 moving objects, a running routine, layout and drawing. The engine itself must not allocate.</summary>
[MemoryDiagnoser]
public class FrameBench
{
    private readonly BoardPaintBench _board = new();

    [GlobalSetup]
    public void Open()
    {
        _board.Open();
        var root = SceneLoader.Loaded[0].Roots[0];
        root.Add<Mover>();
    }

    [GlobalCleanup]
    public void Close() => _board.Close();

    [Benchmark]
    public void StepAndDraw()
    {
        World.Step(1 / 60.0);
        _board.Engine();
    }

    private sealed class Mover : Component
    {
        protected override void OnStarted() => StartRoutine(Forever());

        protected override void OnUpdate()
        {
            // At most 0.1 units a frame, and the sine changes its sign, so the cells swing and do
            // not drift away.
            var shift = MathF.Sin((float)Clock.Time) * 0.1f;
            for (var i = 0; i < Object.Children.Count; i++)
                Object.Children[i].Transform.AnchoredPosition += new System.Numerics.Vector2(shift, 0);
        }

        private static IEnumerator Forever()
        {
            while (true)
                yield return null;
        }
    }
}
