using System.Numerics;

namespace Kestrova.Engine;

/// <summary>Collects the triangles of a <see cref="MeshGraphic"/>.</summary>
public sealed class MeshBuilder
{
    internal List<Vector2> Positions { get; } = [];
    internal List<Vector2> Coordinates { get; } = [];
    internal List<Color> Colors { get; } = [];
    internal List<ushort> Indices { get; } = [];

    public int VertexCount => Positions.Count;

    public void Clear()
    {
        Positions.Clear();
        Coordinates.Clear();
        Colors.Clear();
        Indices.Clear();
    }

    /// <summary>A corner in the object's space, y upward, and its place in the texture: (0, 0) is the lower left.</summary>
    public int AddVertex(Vector2 position, Color color, Vector2 coordinates = default)
    {
        Positions.Add(position);
        Colors.Add(color);
        Coordinates.Add(coordinates);
        return Positions.Count - 1;
    }

    public void AddTriangle(int a, int b, int c)
    {
        Indices.Add((ushort)a);
        Indices.Add((ushort)b);
        Indices.Add((ushort)c);
    }
}
