using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A graphic that is made of triangles of its own, plain or with a sprite as texture.</summary>
public abstract class MeshGraphic : Graphic
{
    private static readonly MeshBuilder s_builder = new();
    private static readonly SKPaint s_paint = new() { IsAntialias = true, Color = SKColors.White };

    private SKVertices? _vertices;
    private SKImage? _texture;
    private SKShader? _textureShader;

    /// <summary>The texture; without one the vertex colours alone are drawn.</summary>
    protected virtual Sprite? Texture => null;

    protected abstract void BuildMesh(MeshBuilder mesh);

    /// <summary>Has the mesh built anew before the next frame is drawn.</summary>
    public void MarkMeshDirty()
    {
        _vertices?.Dispose();
        _vertices = null;
        Redraw();
    }

    /// <summary>The mesh as it is now.</summary>
    public (System.Numerics.Vector2[] Positions, int[] Indices) CopyMesh()
    {
        s_builder.Clear();
        BuildMesh(s_builder);
        return ([.. s_builder.Positions], [.. s_builder.Indices.Select(static index => (int)index)]);
    }

    internal override float Overhang => 10_000;

    internal override void OnColorChanged() => MarkMeshDirty();

    protected override void OnRectChanged() => MarkMeshDirty();

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        MarkMeshDirty();
        _textureShader?.Dispose();
        _textureShader = null;
    }

    internal override void Paint(SKCanvas canvas, in SKRect bounds, float opacity, float pixelScale)
    {
        var texture = Texture?.Image((int)Texture.Size.X, (int)Texture.Size.Y);
        if (_vertices is null || texture != _texture)
            Build(texture);
        if (_vertices is null)
            return;
        s_paint.Shader = _textureShader;
        s_paint.Color = Color.White.ToArgb(opacity);
        canvas.DrawVertices(_vertices, _textureShader is null ? SKBlendMode.Dst : SKBlendMode.Modulate, s_paint);
    }

    private void Build(SKImage? texture)
    {
        _vertices?.Dispose();
        _vertices = null;
        if (texture != _texture)
        {
            _textureShader?.Dispose();
            _textureShader = texture?.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp);
            _texture = texture;
        }

        s_builder.Clear();
        BuildMesh(s_builder);
        if (s_builder.Indices.Count == 0)
            return;
        var (width, height) = (texture?.Width ?? 1, texture?.Height ?? 1);
        _vertices = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            [.. s_builder.Positions.Select(static point => new SKPoint(point.X, -point.Y))],
            texture is null ? null : [.. s_builder.Coordinates.Select(uv => new SKPoint(uv.X * width, (1 - uv.Y) * height))],
            [.. s_builder.Colors.Select(static color => (SKColor)color.ToArgb())],
            [.. s_builder.Indices]);
    }
}
