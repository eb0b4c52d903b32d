/*
 * Tests and cuts rectangles by comparing edges derived from the lower left corner and the size.
 */
using System.Numerics;

namespace Kestrova.Engine;

/// <summary>An upright rectangle; y grows upward.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public float XMin => X;
    public float YMin => Y;
    public float XMax => X + Width;
    public float YMax => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= XMin && point.X <= XMax && point.Y >= YMin && point.Y <= YMax;

    /// <summary>
    /// Rectangles that only share an edge do not overlap, though Contains counts the edge as
    /// inside.
    /// </summary>
    public bool Overlaps(in Rect other) => XMin < other.XMax && other.XMin < XMax && YMin < other.YMax && other.YMin < YMax;

    public Rect Intersect(in Rect other)
    {
        var (x, y) = (Math.Max(XMin, other.XMin), Math.Max(YMin, other.YMin));
        // Without an overlap the size becomes 0, not negative: 0 to 10 against 15 to 20 gives X
        // 15, Width 0.
        return new(x, y, Math.Max(0, Math.Min(XMax, other.XMax) - x), Math.Max(0, Math.Min(YMax, other.YMax) - y));
    }
}
