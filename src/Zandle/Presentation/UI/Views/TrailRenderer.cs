using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A ribbon behind a moving object, which narrows and fades toward its end.</summary>
public sealed class TrailRenderer : MeshGraphic
{
    private const float MinStep = 5;

    private readonly List<(Vector2 Position, double Time)> _points = [];

    public TrailRenderer() => CatchesPointer = false;

    /// <summary>At the object.</summary>
    public Color StartColor { get; set; } = Color.White;

    /// <summary>Where the ribbon ends.</summary>
    public Color EndColor { get; set; } = Color.White.WithAlpha(0);

    /// <summary>Width at the object.</summary>
    public float Width { get; set; } = 40;

    /// <summary>Seconds after which a point of the way is forgotten.</summary>
    public float Seconds { get; set; } = 0.25f;

    public void Clear()
    {
        if (_points.Count == 0)
            return;
        _points.Clear();
        MarkMeshDirty();
    }

    public void SetAlpha(float alpha) => (StartColor, EndColor) = (StartColor.WithAlpha(alpha), EndColor.WithAlpha(alpha));

    protected override void OnUpdate()
    {
        var position = Position;
        var forgotten = _points.RemoveAll(point => point.Time < Clock.Time - Seconds);
        var moved = _points.Count == 0 || Vector2.Distance(_points[^1].Position, position) >= MinStep;
        if (moved)
            _points.Add((position, Clock.Time));
        // A ribbon of one point has no length and needs no drawing.
        if (_points.Count > 1 || forgotten > 0)
            MarkMeshDirty();
    }

    protected override void BuildMesh(MeshBuilder mesh)
    {
        if (_points.Count == 0 || Transform.WorldScale is { X: < 0.01f } or { Y: < 0.01f })
            return;
        List<Vector2> way = [.. _points.Select(static point => point.Position)];
        if (Vector2.Distance(way[^1], Position) > 0.5f)
            way.Add(Position);
        if (way.Count < 2)
            return;
        for (var i = 0; i < way.Count; i++)
        {
            var along = way[Math.Min(i + 1, way.Count - 1)] - way[Math.Max(i - 1, 0)];
            var share = (float)i / (way.Count - 1);
            AddRib(mesh, way[i], along.Length() < 0.01f ? Vector2.UnitX : Vector2.Normalize(along), share);
            if (i > 0)
                Join(mesh, mesh.VertexCount - 6);
        }
    }

    private Vector2 Position => new(Transform.WorldPosition.X, Transform.WorldPosition.Y);

    /// <summary>Three corners across the ribbon: its edges are clear, so that it needs no smoothing.</summary>
    private void AddRib(MeshBuilder mesh, Vector2 at, Vector2 along, float share)
    {
        var color = Color.Lerp(EndColor, StartColor, share);
        color = color.WithAlpha(color.A * share);
        var across = new Vector2(-along.Y, along.X) * (Width * share / 2);
        mesh.AddVertex(Transform.ToLocal(at + across), color.WithAlpha(0));
        mesh.AddVertex(Transform.ToLocal(at), color);
        mesh.AddVertex(Transform.ToLocal(at - across), color.WithAlpha(0));
    }

    private static void Join(MeshBuilder mesh, int rib)
    {
        for (var side = 0; side < 2; side++)
        {
            mesh.AddTriangle(rib + side, rib + side + 1, rib + side + 3);
            mesh.AddTriangle(rib + side + 1, rib + side + 4, rib + side + 3);
        }
    }
}
