/*
 * Turns the triangles that a subclass supplies into Skia vertices and draws them, directly or
 * through an image kept from an earlier frame. Paint builds the vertices when there are none or
 * the texture's image has changed, then tries the kept pixels if the subclass wants them, and
 * otherwise draws the triangles. MarkMeshDirty drops vertices and pixels together, so the next
 * Paint starts anew. The builder and the paints are shared by all meshes, so only one mesh may be
 * built or painted at a time.
 */
using SkiaSharp;

namespace Kestrova.Engine;

/// <summary>A graphic that is made of triangles of its own, plain or with a sprite as texture.</summary>
public abstract class MeshGraphic : Graphic
{
    private const float MostPixels = 16_000_000;

    /// <summary>
    /// Filled and read within one call of Build or CopyMesh; a BuildMesh that called CopyMesh would
    /// empty the builder it is filling.
    /// </summary>
    private static readonly MeshBuilder s_builder = new();
    private static readonly SKPaint s_paint = new() { IsAntialias = true, Color = SKColors.White };
    private static readonly SKPaint s_pixelsPaint = new();

    /// <summary>
    /// Null means that Paint has to build. A mesh without triangles leaves it null, so BuildMesh is
    /// then asked again at every Paint.
    /// </summary>
    private SKVertices? _vertices;
    /// <summary>
    /// The box around all points, with y downward; set only if KeepsPixels, as only the kept image
    /// needs it.
    /// </summary>
    private SKRect _reach;
    private SKImage? _pixels;
    private float _pixelsScale;
    private SKImage? _texture;
    private SKShader? _textureShader;

    /// <summary>The texture; without one the vertex colours alone are drawn.</summary>
    protected virtual Sprite? Texture => null;

    /// <summary>
    /// Whether the mesh is drawn once and then kept as pixels: right for many triangles that seldom change but move every frame, as when they are scrolled.
    /// </summary>
    protected virtual bool KeepsPixels => false;

    /// <summary>
    /// Gets an emptied builder. Indices are stored as ushort, so triangles can refer to vertices 0
    /// to 65,535 only.
    /// </summary>
    protected abstract void BuildMesh(MeshBuilder mesh);

    /// <summary>Has the mesh built anew before the next frame is drawn.</summary>
    public void MarkMeshDirty()
    {
        _vertices?.Dispose();
        _vertices = null;
        // The image is otherwise renewed only for another scale, so it would go on showing the old
        // mesh.
        DropPixels();
        Redraw();
    }

    /// <summary>The mesh as it is now.</summary>
    public (System.Numerics.Vector2[] Positions, int[] Indices) CopyMesh()
    {
        s_builder.Clear();
        BuildMesh(s_builder);
        return ([.. s_builder.Positions], [.. s_builder.Indices.Select(static index => (int)index)]);
    }

    /// <summary>
    /// The points may lie far outside the object's rectangle, so the Renderer's visibility test,
    /// which knows only the rectangle, is given a wide margin.
    /// </summary>
    internal override float Overhang => 10_000;

    /// <summary>
    /// Paint applies nothing but the opacity; the graphic's colour can get into the picture only
    /// through BuildMesh.
    /// </summary>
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
        if (_vertices is null || KeepsPixels && TryPaintPixels(canvas, opacity))
            return;
        PaintMesh(canvas, opacity);
    }

    private void PaintMesh(SKCanvas canvas, float opacity)
    {
        s_paint.Shader = _textureShader;
        s_paint.Color = Color.White.ToArgb(opacity);
        // With Dst the vertex colours stand alone; Modulate multiplies them with the texture.
        canvas.DrawVertices(_vertices, _textureShader is null ? SKBlendMode.Dst : SKBlendMode.Modulate, s_paint);
    }

    /// <summary>The pixels are put on whole ones of the canvas, where they are drawn much faster than between two.</summary>
    private bool TryPaintPixels(SKCanvas canvas, float opacity)
    {
        var matrix = canvas.TotalMatrix;
        var area = matrix.MapRect(_reach);
        // A turned mesh does not fit an upright image, and one beyond the pixel limit would take
        // too much memory; false makes Paint draw the triangles instead.
        if (matrix.SkewX != 0 || matrix.SkewY != 0 || area.Width * area.Height is < 1 or > MostPixels)
            return false;

        // Moving changes only the translation, so the image stays good while the scale is the
        // same. The opacity is left to the paint, so fading keeps it too.
        if (_pixels is null || _pixelsScale != matrix.ScaleX)
            KeepPixels(matrix.ScaleX, (int)MathF.Ceiling(area.Width), (int)MathF.Ceiling(area.Height));
        s_pixelsPaint.Color = Color.White.ToArgb(opacity);
        canvas.ResetMatrix();
        canvas.DrawImage(_pixels, MathF.Round(area.Left), MathF.Round(area.Top), SKSamplingOptions.Default, s_pixelsPaint);
        canvas.SetMatrix(matrix);
        return true;
    }

    private void KeepPixels(float scale, int width, int height)
    {
        DropPixels();
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Scale(scale);
        // Points are moved first and scaled after: with a left edge of -50 and a scale of 2, x =
        // -50 lands on pixel 0 and x = 0 on pixel 100.
        surface.Canvas.Translate(-_reach.Left, -_reach.Top);
        PaintMesh(surface.Canvas, opacity: 1);
        (_pixels, _pixelsScale) = (surface.Snapshot(), scale);
    }

    private void DropPixels()
    {
        _pixels?.Dispose();
        _pixels = null;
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
        SKPoint[] points = [.. s_builder.Positions.Select(static point => new SKPoint(point.X, -point.Y))];
        if (KeepsPixels)
            _reach = new(points.Min(static point => point.X), points.Min(static point => point.Y), points.Max(static point => point.X), points.Max(static point => point.Y));
        // Skia wants texture places in pixels from the top: in an image 64 high, a coordinate of
        // 0.25 from the bottom becomes 48.
        _vertices = SKVertices.CreateCopy(
            SKVertexMode.Triangles,
            points,
            texture is null ? null : [.. s_builder.Coordinates.Select(uv => new SKPoint(uv.X * width, (1 - uv.Y) * height))],
            [.. s_builder.Colors.Select(static color => (SKColor)color.ToArgb())],
            [.. s_builder.Indices]);
    }
}
