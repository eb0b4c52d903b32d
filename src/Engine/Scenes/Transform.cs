using System.Numerics;

namespace Kestrova.Engine;

/// <summary>
/// Where an object is: a rectangle tied to its parent's by anchors, with a pivot, a turn and a scale.
/// Lengths are in reference units (a screen is at least 1080 x 1920 of them), y grows upward, the window's centre is the world's origin.
/// </summary>
public sealed class Transform
{
    private readonly SceneObject _object;
    private Vector2 _anchorMin;
    private Vector2 _anchorMax = Vector2.One;
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta;
    private Vector3 _scale = Vector3.One;
    private Vector3 _angles;
    private float _z;

    private bool _stale = true;
    private Vector2 _size;
    private Vector2 _position;
    private Matrix3x2 _world;

    internal Transform(SceneObject owner) => _object = owner;

    public SceneObject Object => _object;

    public Transform? Parent => _object.Parent?.Transform;

    /// <summary>Lower left corner of the anchors, as a share of the parent's rectangle. A new object's anchors span its parent.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The point that stays in place when the object turns, grows or is positioned, as a share of its own rectangle.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>The pivot's offset from the same point among the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Set(ref _anchoredPosition, value, layout: false);
    }

    /// <summary>How much larger the rectangle is than what the anchors span.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    /// <summary>The rectangle's size; writing it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            Refresh();
            return _size;
        }
        set => SizeDelta = value - ParentSize * (_anchorMax - _anchorMin);
    }

    public float Width
    {
        get => Size.X;
        set => Size = Size with { X = value };
    }

    public float Height
    {
        get => Size.Y;
        set => Size = Size with { Y = value };
    }

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Rect Rect
    {
        get
        {
            Refresh();
            return new(-_size.X * _pivot.X, -_size.Y * _pivot.Y, _size.X, _size.Y);
        }
    }

    /// <summary>The pivot's place as seen from the parent's pivot.</summary>
    public Vector3 LocalPosition
    {
        get
        {
            Refresh();
            return new(_position, _z);
        }
        set
        {
            _z = value.Z;
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            MarkStale();
            _object.Changed(layout: false);
        }
    }

    /// <summary>Degrees, counter-clockwise about the depth axis; the other two are kept but have no look in a flat world.</summary>
    public Vector3 LocalEulerAngles
    {
        get => _angles;
        set
        {
            if (_angles == value)
                return;
            _angles = value;
            MarkStale();
            _object.Changed(layout: false);
        }
    }

    public Vector3 EulerAngles
    {
        get => _angles + (Parent?.EulerAngles ?? Vector3.Zero);
        set => LocalEulerAngles = value - (Parent?.EulerAngles ?? Vector3.Zero);
    }

    public Vector3 WorldScale => _scale * (Parent?.WorldScale ?? Vector3.One);

    public Vector3 WorldPosition
    {
        get
        {
            Refresh();
            return new(_world.Translation, _z + (Parent?.WorldPosition.Z ?? 0));
        }
        set
        {
            var local = Parent is { } parent ? parent.ToLocal(new(value.X, value.Y)) : new Vector2(value.X, value.Y);
            LocalPosition = new(local, value.Z - (Parent?.WorldPosition.Z ?? 0));
        }
    }

    /// <summary>The upright rectangle around this one in the world.</summary>
    public Rect WorldRect => Bounds(Rect);

    internal Matrix3x2 WorldMatrix
    {
        get
        {
            Refresh();
            return _world;
        }
    }

    internal Vector2 LaidOutSize { get; set; } = new(-1);

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : new Vector2(float.NaN);

    /// <summary>Spans the parent, with a margin on each side.</summary>
    public Transform Fill(float left = 0, float top = 0, float right = 0, float bottom = 0) =>
        Stretch(Vector2.Zero, Vector2.One, left, top, right, bottom);

    /// <summary>A strip along the parent's upper edge.</summary>
    public Transform Top(float height, float offset = 0, float left = 0, float right = 0)
    {
        Stretch(new(0, 1), Vector2.One, left, 0, right, 0);
        Pivot = new(0.5f, 1);
        SizeDelta = new(-left - right, height);
        AnchoredPosition = new((left - right) / 2, -offset);
        return this;
    }

    /// <summary>A strip along the parent's lower edge.</summary>
    public Transform Bottom(float height, float offset = 0, float left = 0, float right = 0)
    {
        Stretch(Vector2.Zero, new(1, 0), left, 0, right, 0);
        Pivot = new(0.5f, 0);
        SizeDelta = new(-left - right, height);
        AnchoredPosition = new((left - right) / 2, offset);
        return this;
    }

    /// <summary>
    /// A rectangle of its own size, tied to one point of the parent: (0, 0) is its lower left corner, (1, 1) its upper right.
    /// The same point of the rectangle comes to lie there, moved by the offset.
    /// </summary>
    public Transform Place(Vector2 at, float width, float height, float x = 0, float y = 0)
    {
        (AnchorMin, AnchorMax, Pivot) = (at, at, at);
        SizeDelta = new(width, height);
        AnchoredPosition = new(x, y);
        return this;
    }

    /// <summary>A rectangle of its own size around the parent's centre.</summary>
    public Transform Center(float width, float height, float x = 0, float y = 0) => Place(new(0.5f), width, height, x, y);

    internal void MarkStale()
    {
        if (_stale)
            return;
        _stale = true;
        foreach (var child in _object.ChildList)
            child.Transform.MarkStale();
    }

    internal Rect Bounds(in Rect local)
    {
        var world = WorldMatrix;
        if (world.M12 == 0 && world.M21 == 0)
        {
            var (x0, x1) = (local.XMin * world.M11 + world.M31, local.XMax * world.M11 + world.M31);
            var (y0, y1) = (local.YMin * world.M22 + world.M32, local.YMax * world.M22 + world.M32);
            return new(Math.Min(x0, x1), Math.Min(y0, y1), Math.Abs(x1 - x0), Math.Abs(y1 - y0));
        }

        Span<Vector2> corners = [new(local.XMin, local.YMin), new(local.XMax, local.YMin), new(local.XMax, local.YMax), new(local.XMin, local.YMax)];
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var corner in corners)
        {
            var point = Vector2.Transform(corner, world);
            (min, max) = (Vector2.Min(min, point), Vector2.Max(max, point));
        }

        return new(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    private Vector2 ParentSize => Parent?.Size ?? Screen.Size;

    private Transform Stretch(Vector2 min, Vector2 max, float left, float top, float right, float bottom)
    {
        (AnchorMin, AnchorMax) = (min, max);
        SizeDelta = new(-left - right, -top - bottom);
        AnchoredPosition = new(left * (1 - Pivot.X) - right * Pivot.X, bottom * (1 - Pivot.Y) - top * Pivot.Y);
        return this;
    }

    private void Set(ref Vector2 field, Vector2 value, bool layout = true)
    {
        if (field == value)
            return;
        field = value;
        MarkStale();
        _object.Changed(layout);
    }

    /// <summary>The pivot's place among the anchors, as seen from the parent's pivot.</summary>
    private Vector2 AnchorPoint()
    {
        var (parentSize, parentPivot) = (ParentSize, Parent?._pivot ?? new Vector2(0.5f));
        return parentSize * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parentPivot);
    }

    private void Refresh()
    {
        if (!_stale)
            return;
        var parent = Parent;
        parent?.Refresh();
        _size = (parent?._size ?? Screen.Size) * (_anchorMax - _anchorMin) + _sizeDelta;
        _position = AnchorPoint() + _anchoredPosition;
        _world = Matrix3x2.CreateScale(_scale.X, _scale.Y);
        if (_angles.Z != 0)
            _world *= Matrix3x2.CreateRotation(_angles.Z * (MathF.PI / 180));
        _world.Translation = _position;
        if (parent is not null)
            _world *= parent._world;
        _stale = false;
    }
}
