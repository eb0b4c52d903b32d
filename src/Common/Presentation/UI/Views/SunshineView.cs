using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A ring of light rays around its middle.</summary>
public class SunshineView : SpriteMeshGraphic
{
    private Vector2 _offset;
    private float _innerRadius = 6;

    public Sprite? shineSprite { get; set => Change(ref field, value); }

    public int shineCount { get; set => Change(ref field, value); } = 10;

    /// <summary>Half of a ray's width in degrees.</summary>
    public float shineWidth { get; set => Change(ref field, value); } = 1;

    /// <summary>How many times the rays' inner end is nearer to the middle than their outer end; at least 1.</summary>
    public float innerRadius
    {
        get => _innerRadius;
        set => Change(ref _innerRadius, Math.Max(value, 1));
    }

    /// <summary>Multiplies the opacity of the colour.</summary>
    public float colorAlpha { get; set => Change(ref field, value); } = 1;

    public Vector2 offset
    {
        get => _offset;
        set
        {
            _offset = value;
            MarkMeshDirty();
        }
    }

    protected override Sprite? Texture => shineSprite;

    protected override void BuildMesh(MeshBuilder mesh, Sprite sprite, Rect area)
    {
        if (shineCount < 1)
            return;
        var color = Color.WithAlpha(Color.A * colorAlpha);
        var outer = area.Width / 2;
        var inner = outer / _innerRadius;
        var step = 360f / shineCount;
        for (var ray = 1; ray <= shineCount; ray++)
        {
            var (from, to) = (step * ray - shineWidth, step * ray + shineWidth);
            AddQuad(mesh, color, Point(inner, from), Point(outer, from), Point(outer, to), Point(inner, to), Vector2.Zero, Vector2.One);
        }
    }

    private Vector2 Point(float radius, float angle)
    {
        var point = CalculateCirclePoint(radius, _offset.X, _offset.Y, angle);
        return new(point.X, point.Y);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        MarkMeshDirty();
    }
}
