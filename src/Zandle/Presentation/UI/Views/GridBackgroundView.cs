using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Draws the lines between the board's cells, and around them.</summary>
public sealed partial class GridBackgroundView : Component
{
    private static readonly Vector2 s_linePivot = new(0.5f);

    private readonly List<SceneObject> _horizontalLines = [];
    private readonly List<SceneObject> _verticalLines = [];
    private readonly List<SceneObject> _edgeLines = [];
    private readonly List<SceneObject> _linesPool = [];
    private int _length;

    public enum GridMode
    {
        FixedColumns = 0,
        FixedRows = 1,
    }

    private enum Along
    {
        X,
        Y,
    }

    public GridMode Mode { get; set; }

    /// <summary>Thickness of the lines between cells.</summary>
    public float LineWidth { get; set; }

    /// <summary>Thickness of the four lines around them.</summary>
    public float EdgeLineWidth { get; set; }

    /// <summary>What a line is made of; nothing is drawn without it.</summary>
    public Template<Panel>? Line { get; set; }

    public Rect BackgroundRect => Transform.Rect;

    public float GetCellLength => (Mode == GridMode.FixedRows ? BackgroundRect.Height : BackgroundRect.Width) / Math.Max(_length, 1);

    /// <summary>Sets how many cells lie across the fixed side.</summary>
    public void SetLength(int length)
    {
        if (length == _length)
            return;
        _length = length;
        Invalidate();
    }

    public void Invalidate()
    {
        if (Line is null)
            return;
        var (width, height) = (BackgroundRect.Width, BackgroundRect.Height);
        Place(EdgeLine(0, Along.Y), Along.Y, 0, EdgeLineWidth);
        Place(EdgeLine(1, Along.Y), Along.Y, height, EdgeLineWidth);
        Place(EdgeLine(2, Along.X), Along.X, 0, EdgeLineWidth);
        Place(EdgeLine(3, Along.X), Along.X, width, EdgeLineWidth);
        LayOutLines(_horizontalLines, Along.X, width);
        LayOutLines(_verticalLines, Along.Y, height);
        RemoveOldLines();
    }

    protected override void OnStarted() => Invalidate();

    protected override void OnRectChanged() => Invalidate();

    private SceneObject EdgeLine(int index, Along along)
    {
        if (index == _edgeLines.Count)
            _edgeLines.Add(CreateLine(along));
        return _edgeLines[index];
    }

    private void LayOutLines(List<SceneObject> lines, Along along, float room)
    {
        var cell = GetCellLength;
        // A whole number of cells must not lose its last line to rounding.
        var count = cell <= 0 ? 0 : (int)(room / cell + 0.001f);
        for (var i = 1; i <= count; i++)
        {
            if (lines.Count < i)
                lines.Add(CreateLine(along));
            Place(lines[i - 1], along, cell * i, LineWidth);
        }

        while (lines.Count > count)
        {
            lines[^1].SetActive(false);
            _linesPool.Add(lines[^1]);
            lines.RemoveAt(lines.Count - 1);
        }
    }

    private SceneObject CreateLine(Along along)
    {
        SceneObject line;
        if (_linesPool.Count > 0)
        {
            line = _linesPool[0];
            _linesPool.RemoveAt(0);
        }
        else
        {
            line = Line!.Create(Object).Object;
        }

        // Lines that follow each other along x stand at the left edge from top to bottom, the others lie along the top edge.
        line.Transform.Pivot = s_linePivot;
        line.Transform.AnchorMin = along == Along.X ? Vector2.Zero : Vector2.UnitY;
        line.Transform.AnchorMax = along == Along.X ? Vector2.UnitY : Vector2.One;
        line.SetActive(true);
        return line;
    }

    private static void Place(SceneObject line, Along along, float offset, float thickness)
    {
        line.Transform.AnchoredPosition = along == Along.X ? new(offset, 0) : new(0, -offset);
        line.Transform.SizeDelta = new(thickness);
    }

    private void RemoveOldLines()
    {
        foreach (var child in Object.Children.Except([.. _horizontalLines, .. _verticalLines, .. _edgeLines, .. _linesPool]).ToList())
            child.Destroy();
        foreach (var line in _linesPool)
            line.SetActive(false);
    }
}
