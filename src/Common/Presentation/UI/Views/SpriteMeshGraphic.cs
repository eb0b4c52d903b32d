using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What the graphics with a mesh of their own share: their sprite as texture, and a plain rectangle while they have none.</summary>
public abstract class SpriteMeshGraphic : MeshGraphic
{
    private const float UnitsOfReference = 100;

    /// <summary>The texture that is drawn; none draws plain colour.</summary>
    public Sprite? mainTexture => Texture;

    public float pixelsPerUnit => (Texture?.PixelsPerUnit ?? UnitsOfReference) / UnitsOfReference;

    /// <summary>A point of a circle in whole units; the angle is in degrees.</summary>
    public static Vector3 CalculateCirclePoint(float radius, float cx, float cy, float angle)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        return new(MathF.Truncate(cx + radius * cos), MathF.Truncate(cy + radius * sin), 0);
    }

    /// <summary>Points spread evenly around a rectangle's centre, in whole units.</summary>
    public static Vector3[] CalculatePoints(float width, float height, int count)
    {
        var points = new Vector3[Math.Max(count, 0)];
        for (var i = 0; i < points.Length; i++)
            points[i] = CalculateCirclePoint(height / 2, width / 2, height / 2, 360f / count * i);
        return points;
    }

    protected sealed override void BuildMesh(MeshBuilder mesh)
    {
        if (Texture is { } sprite)
        {
            BuildMesh(mesh, sprite, Transform.Rect);
            return;
        }

        var area = Transform.Rect;
        AddQuad(mesh, Color, new(area.XMin, area.YMin), new(area.XMin, area.YMax), new(area.XMax, area.YMax), new(area.XMax, area.YMin), Vector2.Zero, Vector2.One);
    }

    protected abstract void BuildMesh(MeshBuilder mesh, Sprite sprite, Rect area);

    /// <summary>Four corners, clockwise from the lower left, with the texture's part between two of its corners.</summary>
    protected static void AddQuad(
        MeshBuilder mesh, Color color, Vector2 leftBottom, Vector2 leftTop, Vector2 rightTop, Vector2 rightBottom, Vector2 uvMin, Vector2 uvMax)
    {
        var first = mesh.AddVertex(leftBottom, color, uvMin);
        mesh.AddVertex(leftTop, color, new(uvMin.X, uvMax.Y));
        mesh.AddVertex(rightTop, color, uvMax);
        mesh.AddVertex(rightBottom, color, new(uvMax.X, uvMin.Y));
        mesh.AddTriangle(first + 1, first, first + 2);
        mesh.AddTriangle(first, first + 3, first + 2);
    }
}
