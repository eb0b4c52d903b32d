/*
 * Compares an animated frame of the game's board in the engine with direct Skia calls for much the
 * same picture. Open runs once: it opens a scene whose builder, Build, sets _board, fills the
 * board in two batches, and has PrepareBare make the paints, glyphs and background that Bare
 * needs. StepAndDraw advances the world and draws it, while Bare, the baseline, only draws. Both
 * use the one _surface, so Bare resets the matrix and clears before it draws.
 */
using BenchmarkDotNet.Attributes;
using Kestrova.Core.Environment;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.Models;
using Kestrova.Zandle.Presentation.UI.Views;
using Kestrova.Zandle.Presentation.UI.Widgets;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>
/// A frame of the game's board with 300 live digits, all of them flashing and half of them just appearing, as when numbers are added;
/// beside it the same picture drawn by Skia alone.
/// </summary>
[MemoryDiagnoser]
public class BoardBench
{
    private const int Width = 540;
    private const int Height = 960;
    private const int Columns = 9;
    private const int Digits = 300;
    private const float BoardWidth = 1008;
    private const float BoardHeight = 1232;
    /// <summary>
    /// 1008 / 9 = 112, so the board's height of 1232 is exactly 11 rows.
    /// </summary>
    private const float Cell = BoardWidth / Columns;
    private const float Rounding = 34;

    /// <summary>Of the nine columns that the flash sweeps over, how many are lit at once on average.</summary>
    private const int FlashingColumns = 4;

    private readonly SKPaint _ink = new() { IsAntialias = true };
    private readonly SKPaint _fill = new() { IsAntialias = true };
    private readonly SKPaint _line = new();
    private readonly SKPaint _shadow = new() { IsAntialias = true };
    private HeadlessHost _host = null!;
    private GameBoardManager _board = null!;
    private SKSurface _surface = null!;
    private SKImage _ground = null!;
    private SKTextBlob[] _glyphs = null!;
    private float[] _widths = null!;
    /// <summary>
    /// Kept between frames so that StepAndDraw can tell when to start the next flash; null until
    /// its first call.
    /// </summary>
    private Routine? _flash;

    [GlobalSetup]
    public void Open()
    {
        _host = new HeadlessHost(Width, Height);
        SceneLoader.Register("Board", Build);
        _host.Open("Board");
        _board.Initialize(GameBoardCellView.Template);
        // These 150 numbers get a frame to themselves. The second call lists them again with 150
        // more, so only the latter are new to the board when measuring starts.
        _board.StartRoutine(_board.SetNumbers(Numbers(Digits / 2), withAudio: false));
        _host.Run(1);
        _board.StartRoutine(_board.SetNumbers(Numbers(Digits), withAudio: false));
        _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        PrepareBare();
    }

    [GlobalCleanup]
    public void Close()
    {
        _surface.Dispose();
        _host.Dispose();
    }

    /// <summary>One step of game time with every cell's flash running, then the drawing of all of it.</summary>
    [Benchmark]
    public void StepAndDraw()
    {
        if (_flash is null or { IsDone: true })
            _flash = _board.StartRoutine(_board.PlayNumbersCopyAnimation());
        World.Step(1 / 60.0);
        Renderer.Draw(_surface.Canvas, Width, Height);
    }

    [Benchmark(Baseline = true)]
    public void Bare()
    {
        var canvas = _surface.Canvas;
        canvas.ResetMatrix();
        canvas.Clear(0xFFF4F6FD);
        canvas.DrawImage(_ground, 0, 0, SKSamplingOptions.Default);
        canvas.Save();
        // From here on lengths are in the scene's 1080-wide units: the scale is 0.5, and the shift
        // of (36, 260) puts the board's corner at pixel (18, 130).
        canvas.Scale(Width / 1080f);
        canvas.Translate((1080 - BoardWidth) / 2, 260);
        canvas.DrawRoundRect(0, 12, BoardWidth, BoardHeight, Rounding, Rounding, _shadow);
        _fill.Color = SKColors.White;
        canvas.DrawRoundRect(0, 0, BoardWidth, BoardHeight, Rounding, Rounding, _fill);
        using var round = new SKRoundRect(SKRect.Create(BoardWidth, BoardHeight), Rounding);
        // The clip comes after the shadow, which lies partly outside the board and would be cut
        // off by it.
        canvas.ClipRoundRect(round, antialias: true);
        for (var i = 0; i <= Columns; i++)
            canvas.DrawRect(i * Cell - 1, 0, 2, BoardHeight, _line);
        for (var y = 0f; y <= BoardHeight; y += Cell)
            canvas.DrawRect(0, y - 1, BoardWidth, 2, _line);
        _fill.Color = new SKColor(0x42, 0x55, 0xD6, 20);
        // The loop ends with the rows that fit and not at Digits: row 10 begins at 1120 and is
        // drawn, row 11 would begin at 1232. That makes 99 digits, 44 of them lit.
        for (var i = 0; (i / Columns) * Cell < BoardHeight; i++)
        {
            var (x, y, digit) = (i % Columns * Cell, i / Columns * Cell, i * 7 % 9 + 1);
            if (i % Columns < FlashingColumns)
                canvas.DrawRoundRect(x + 4, y + 4, Cell - 8, Cell - 8, 19, 19, _fill);
            // Text is placed by its left edge and baseline: the measured width centres it, and the
            // baseline is 56 + 23 = 79 below the cell's top.
            canvas.DrawText(_glyphs[digit], x + (Cell - _widths[digit]) / 2, y + Cell / 2 + 23, _ink);
        }

        canvas.Restore();
    }

    /// <summary>
    /// Fills nine columns row by row: i = 10 gives digit 8 in row 1, column 1. A shorter list is
    /// the beginning of a longer one, on which Open relies.
    /// </summary>
    private static List<GameBoardNumberViewModel> Numbers(int count) =>
        [.. Enumerable.Range(0, count).Select(static i => new GameBoardNumberViewModel(i + 1, i * 7 % 9 + 1, false, i / Columns, i % Columns))];

    private void PrepareBare()
    {
        using var face = typeof(HeadlessHost).Assembly.GetManifestResourceStream("fonts/Roboto-Medium.ttf")!;
        var font = new SKFont(SKTypeface.FromStream(face), 65) { Subpixel = true, Edging = SKFontEdging.Antialias, Hinting = SKFontHinting.None };
        _glyphs = [.. Enumerable.Range(0, 10).Select(digit => SKTextBlob.Create(digit.ToString(), font)!)];
        _widths = [.. Enumerable.Range(0, 10).Select(digit => font.MeasureText(digit.ToString()))];
        _ink.Color = 0xFF1C2748;
        _line.Color = 0xFFE3E7F3;
        _shadow.Color = 0x242F3F9E;
        _shadow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 22);
        using var shader = SKShader.CreateLinearGradient(new(0, 0), new(0, Height), [0xFFF9FAFE, 0xFFE9EDFB], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader };
        _surface.Canvas.DrawPaint(paint);
        // The snapshot keeps the gradient, whatever is drawn on the surface later. It needs
        // _surface to exist, so Open creates that first.
        _ground = _surface.Snapshot();
    }

    private void Build(Scene scene)
    {
        var screen = new SceneObject("Screen", scene);
        screen.Add<Panel>(static panel => panel.Gradient = Palette.Background);
        var place = new SceneObject("BoardPlace", screen);
        // Margins of 36 on both sides leave 1080 - 72 = 1008, the width that Bare uses.
        place.Transform.Top(BoardHeight, 260, 36, 36);
        _board = GameBoardManager.Build(place);
    }
}
