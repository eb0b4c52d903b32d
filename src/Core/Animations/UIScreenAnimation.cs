using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

public enum UILockPosition
{
    None = 0,
    PosX = 1,
    PosY = 2,
}

public enum UIPosition
{
    None = 0,
    Top = 1,
    Right = 2,
    Left = 3,
    Bottom = 4,
    Center = 5,
}

/// <summary>Moves its target between the screen's centre and places a whole screen away, or where it stands.</summary>
public sealed class UIScreenAnimation : BaseAnimation<Transform>
{
    private bool _hasStartPosition;
    private UIPosition _lastStartPosition;
    private Vector3 _worldStartPosition;
    private Vector3 _worldEndPosition;

    /// <summary>The axis along which the target stays.</summary>
    public UILockPosition LockPosition { get; set; }

    /// <summary>Where it comes from; none is where it stood when it was first played.</summary>
    public UIPosition StartPosition { get; set; }

    /// <summary>Where it goes to; none is where it stands when it is played.</summary>
    public UIPosition EndPosition { get; set; }

    /// <summary>A place on the screen as shares of its width and height, from the lower left.</summary>
    public static Vector3 UIPositionToViewportPosition(UIPosition uiPosition) => uiPosition switch
    {
        UIPosition.Top => new(0.5f, 1, 0),
        UIPosition.Right => new(1, 0.5f, 0),
        UIPosition.Left => new(0, 0.5f, 0),
        UIPosition.Bottom => new(0.5f, 0, 0),
        UIPosition.Center => new(0.5f, 0.5f, 0),
        _ => throw new ArgumentException("unknown position", nameof(uiPosition)),
    };

    protected override void OnAnimationInit()
    {
        if (!_hasStartPosition || _lastStartPosition != StartPosition)
        {
            _worldStartPosition = ToWorld(StartPosition);
            (_hasStartPosition, _lastStartPosition) = (true, StartPosition);
        }

        _worldEndPosition = ToWorld(EndPosition);
    }

    protected override void OnAnimationUpdate(float progress) =>
        Target!.WorldPosition = Vector3.Lerp(_worldStartPosition, _worldEndPosition, progress);

    private Vector3 ToWorld(UIPosition position)
    {
        var present = Target!.WorldPosition;
        if (position == UIPosition.None)
            return present;

        // Twice the distance of the screen's edge puts the whole target outside.
        var place = RenderCamera.ViewportToWorldPoint(UIPositionToViewportPosition(position)) * 2;
        return new(
            LockPosition == UILockPosition.PosX ? present.X : place.X,
            LockPosition == UILockPosition.PosY ? present.Y : place.Y,
            present.Z);
    }
}
