/*
 * Draws a sprite either as one quad with four movable corners or as a frame of eight quads with an
 * open middle. Changing a corner or the sprite marks the mesh dirty, and BuildMesh then builds it
 * from the current offsets, sprite and area. The offsets are added to the rectangle's own corners,
 * so all zero gives the plain rectangle.
 */
using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A picture whose four corners can be pulled away from its rectangle, or a frame whose border keeps its shape.</summary>
public class ImageEditable : SpriteMeshGraphic
{
    /// <summary>
    /// Compared with a squared distance, so corners closer than about 0.00001 count as unmoved and
    /// cause no rebuild.
    /// </summary>
    private const float SameWithinSquared = 9.9999994e-11f;

    private Vector3 _leftBottom;
    private Vector3 _leftTop;
    private Vector3 _rightTop;
    private Vector3 _rightBottom;

    public Vector3 leftBottom { get => _leftBottom; set => Move(ref _leftBottom, value); }

    public Vector3 leftTop { get => _leftTop; set => Move(ref _leftTop, value); }

    public Vector3 rightTop { get => _rightTop; set => Move(ref _rightTop, value); }

    public Vector3 rightBottom { get => _rightBottom; set => Move(ref _rightBottom, value); }

    /// <summary>Sliced draws only the frame: the middle stays open.</summary>
    public ImageType ImageType { get; set; }

    public Sprite? imageSprite
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            MarkMeshDirty();
        }
    }

    public bool hasBorder => imageSprite is { } sprite && sprite.Border != Vector4.Zero;

    protected override Sprite? Texture => imageSprite;

    protected override void BuildMesh(MeshBuilder mesh, Sprite sprite, Rect area)
    {
        // A sliced sprite without borders has no frame to draw, so it takes the quad path, corner
        // offsets included.
        if (ImageType == ImageType.Sliced && hasBorder)
            BuildFrame(mesh, sprite, area);
        else
            AddQuad(mesh, Color, Corner(area.XMin, area.YMin, _leftBottom), Corner(area.XMin, area.YMax, _leftTop), Corner(area.XMax, area.YMax, _rightTop), Corner(area.XMax, area.YMin, _rightBottom), Vector2.Zero, Vector2.One);
    }

    /// <summary>Eight quads around an open middle. Of the offsets only the lower left one acts here.</summary>
    private void BuildFrame(MeshBuilder mesh, Sprite sprite, Rect area)
    {
        var border = AdjustedBorders(sprite.Border / pixelsPerUnit, area.Size);
        // Three columns need four edges: a width of 100 with borders of 10 and no offset gives 0,
        // 10, 90, 100.
        ReadOnlySpan<float> x = [0, border.X, area.Width - border.Z - _leftBottom.X, area.Width];
        ReadOnlySpan<float> y = [0, border.Y, area.Height - border.W, area.Height];
        // Texture edges are fractions of the sprite and so use its unscaled border: 10 of 50 gives
        // 0, 0.2, 0.8, 1, however much the drawn border was shrunk.
        ReadOnlySpan<float> u = [0, sprite.Border.X / sprite.Size.X, 1 - sprite.Border.Z / sprite.Size.X, 1];
        ReadOnlySpan<float> v = [0, sprite.Border.Y / sprite.Size.Y, 1 - sprite.Border.W / sprite.Size.Y, 1];
        for (var column = 0; column < 3; column++)
        {
            for (var row = 0; row < 3; row++)
            {
                if (column == 1 && row == 1)
                    continue;
                var (x0, y0) = (area.XMin + x[column], area.YMin + y[row]);
                var (x1, y1) = (area.XMin + x[column + 1], area.YMin + y[row + 1]);
                AddQuad(mesh, Color, Corner(x0, y0, _leftBottom), new(x0, y1), new(x1, y1), new(x1, y0), new(u[column], v[row]), new(u[column + 1], v[row + 1]));
            }
        }
    }

    /// <summary>Shrinks opposite borders (left, bottom, right, top) that together are longer than the rectangle.</summary>
    private static Vector4 AdjustedBorders(Vector4 border, Vector2 size)
    {
        for (var axis = 0; axis < 2; axis++)
        {
            // Axis 0 pairs left with right, axis 1 bottom with top. The sum is taken before either
            // changes, so both shrink by the same factor: 30 and 10 on a width of 20 become 15 and
            // 5.
            var both = border[axis] + border[axis + 2];
            if (both <= size[axis] || both == 0)
                continue;
            border[axis] *= size[axis] / both;
            border[axis + 2] *= size[axis] / both;
        }

        return border;
    }

    private static Vector2 Corner(float x, float y, Vector3 offset) => new(x + offset.X, y + offset.Y);

    private void Move(ref Vector3 corner, Vector3 value)
    {
        if (Vector3.DistanceSquared(corner, value) < SameWithinSquared)
            return;
        corner = value;
        MarkMeshDirty();
    }
}
