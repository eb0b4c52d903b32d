/*
 * Measures the drawing of a still board of 20 rows of 15 digits, once by the engine from a scene
 * and once by direct Skia calls with the same sizes. Open builds the scene and prepares the glyphs
 * and widths for Bare. Neither benchmark steps the world, so Engine's time is that of drawing
 * alone. FrameBench calls Open, Engine and Close itself to set the same board in motion.
 */
using BenchmarkDotNet.Attributes;
using Kestrova.Engine;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>A full repaint of a board of 300 digits, by the engine and by Skia alone.</summary>
[MemoryDiagnoser]
public class BoardPaintBench
{
    private const int Width = 540;
    private const int Height = 960;
    private const int Columns = 15;
    private const int Digits = 300;
    private const float Cell = 64;

    private HeadlessHost _host = null!;
    private SKSurface _surface = null!;
    private SKFont _font = null!;
    private SKTextBlob[] _glyphs = null!;
    private float[] _widths = null!;

    private readonly SKPaint _ink = new() { IsAntialias = true, Color = 0xFF1C2748 };
    private readonly SKPaint _card = new() { IsAntialias = true, Color = SKColors.White };

    [GlobalSetup]
    public void Open()
    {
        _host = new HeadlessHost(Width, Height);
        SceneLoader.Register("Board", Build);
        _host.Open("Board");
        _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));

        using var face = typeof(HeadlessHost).Assembly.GetManifestResourceStream("fonts/Roboto-Medium.ttf")!;
        _font = new SKFont(SKTypeface.FromStream(face), 40) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        _glyphs = [.. Enumerable.Range(0, 10).Select(digit => SKTextBlob.Create(digit.ToString(), _font)!)];
        _widths = [.. Enumerable.Range(0, 10).Select(digit => _font.MeasureText(digit.ToString()))];
    }

    [GlobalCleanup]
    public void Close()
    {
        _surface.Dispose();
        _host.Dispose();
    }

    [Benchmark(Baseline = true)]
    public void Bare()
    {
        var canvas = _surface.Canvas;
        canvas.ResetMatrix();
        canvas.Clear(0xFFF4F6FD);
        // The origin moves to the middle of the picture before the scale is set, so the positions
        // below count from the centre, like those in Build.
        canvas.Translate(Width / 2f, Height / 2f);
        canvas.Scale(Width / 1080f);
        canvas.DrawRoundRect(-Columns * Cell / 2, -640, Columns * Cell, 1280, 30, 30, _card);
        for (var i = 0; i < Digits; i++)
        {
            var digit = i % 10;
            // Column 0 has its centre at (0 - 7.5 + 0.5) * 64 = -448 and column 14 at 448; half
            // the glyph's width comes off because text starts at its left edge.
            var x = (i % Columns - Columns / 2f + 0.5f) * Cell - _widths[digit] / 2;
            var y = (i / Columns - 9.5f) * Cell + 14;
            canvas.DrawText(_glyphs[digit], x, y, _ink);
        }
    }

    [Benchmark]
    public void Engine() => Renderer.Draw(_surface.Canvas, Width, Height);

    private static void Build(Scene scene)
    {
        var board = new SceneObject("Board", scene);
        board.Transform.Center(Columns * Cell, 1280);
        board.Add<Panel>(panel => panel.CornerRadius = 30);
        for (var i = 0; i < Digits; i++)
        {
            var cell = new SceneObject("Cell", board);
            // Row 0 is at 9.5 * 64 = 608 and row 19 at -608. The sign is the reverse of Bare's,
            // since y grows upwards here and downwards in Skia.
            cell.Transform.Center(Cell, Cell, (i % Columns - Columns / 2f + 0.5f) * Cell, (9.5f - i / Columns) * Cell);
            cell.Add<TextLabel>(label => (label.Text, label.Face, label.FontSize, label.Color) = ((i % 10).ToString(), FontFace.Medium, 40, Color.Hex("#1C2748")));
        }
    }
}
