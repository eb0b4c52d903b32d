/*
 * Works out the room that a wrapping grid of fixed cells asks for, and places the children in it
 * one axis at a time. Measuring and arranging share ColumnCount, which may depend on the current
 * width, so heights come out right only after the width is set.
 */
using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Children in rows of equal cells, filled from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize { get; set { field = value; Changed(layout: true); } } = new(100);

    /// <summary>Cells in a row; 0 takes as many as fit.</summary>
    public int Columns { get; set { field = value; Changed(layout: true); } }

    protected override Vector2 Measure(Func<SceneObject, Vector2> of)
    {
        var count = Items.Count;
        var columns = Math.Min(ColumnCount(), Math.Max(count, 1));
        // The division rounds up: 7 children in 3 columns give (7 + 2) / 3 = 3 rows.
        return SizeOf(columns, (count + columns - 1) / columns) + Padding.Total;
    }

    protected override void Arrange(int axis)
    {
        var items = Items;
        var columns = ColumnCount();
        var used = SizeOf(Math.Min(columns, items.Count), (items.Count + columns - 1) / columns)[axis];
        var start = Padding.Start[axis] + Math.Max(0, Transform.Size[axis] - Padding.Total[axis] - used) * Alignment[axis];
        for (var i = 0; i < items.Count; i++)
        {
            var index = axis == 0 ? i % columns : i / columns;
            SetAlong(items[i], axis, start + index * (CellSize[axis] + Spacing), CellSize[axis]);
        }
    }

    /// <summary>
    /// A row has one gap fewer than cells, hence the added Spacing: 320 of room with cells of 100
    /// and gaps of 10 gives 330.01 / 110, so 3. The 0.01 keeps rounding from losing a column that
    /// fits exactly.
    /// </summary>
    private int ColumnCount() => Columns > 0
        ? Columns
        : Math.Max(1, (int)((Transform.Size.X - Padding.Total.X + Spacing + 0.01f) / (CellSize.X + Spacing)));

    private Vector2 SizeOf(int columns, int rows) => new(
        columns * CellSize.X + Math.Max(columns - 1, 0) * Spacing,
        rows * CellSize.Y + Math.Max(rows - 1, 0) * Spacing);
}
