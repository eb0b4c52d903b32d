/*
 * Benchmarks a full domino table in two ways: computing the layout of its 28 tiles, and drawing a
 * frame while a tile from the hand is dragged across them. Open prepares the board, the drawing
 * surface and a pressed tile once, and the benchmarks build on that state.
 */
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Kestrova.Common.Domain.Entities.Game;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Common.Tests.Presentation.UI.Game;
using Kestrova.Engine;
using SkiaSharp;

namespace Kestrova.Bench;

/// <summary>A table with all 28 tiles: laying them out, and a frame in which another one is dragged over them.</summary>
[MemoryDiagnoser]
public class TileBench
{
    private const int Width = 1080;
    private const int Height = 1920;

    private TileTable _table = null!;
    private SKSurface _surface = null!;
    private List<BoardDice> _board = null!;
    private Vector2 _from;
    private int _frame;

    [GlobalSetup]
    public void Open()
    {
        // Takes the first seed whose game places all 28 tiles, so each run gets the same board;
        // First throws if no seed does.
        _board = Enumerable.Range(0, 1000).Select(static seed => RandomBoards.Play(new Random(seed), hasSpinner: true)).First(static board => board.Count == 28);
        _surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        _table = new TileTable(Width, Height).Deal(TileTable.InHand(6, 4), TileTable.InHand(5, 5), TileTable.InHand(3, 2));
        _table.Board.SetBoardDices(TileTable.OnBoard(_board));
        _table.Host.Run(1);
        _from = _table.PlaceOf(_table.Dice(6, 4));
        // The press is never released, so each later Move continues the same drag.
        _table.Host.Press(_from);
    }

    [GlobalCleanup]
    public void Close()
    {
        _surface.Dispose();
        _table.Dispose();
    }

    [Benchmark]
    public BoardLayout LayOut() => new(_board);

    [Benchmark]
    public void Drag()
    {
        // Both remainders use the same frame number: frame 250 gives an offset of (50, 450). The
        // path repeats after 600 frames.
        _table.Host.Move(_from + new Vector2(_frame % 200, 200 + _frame++ % 300));
        Renderer.Draw(_surface.Canvas, Width, Height);
    }
}
