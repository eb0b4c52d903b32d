using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Core.Utils;

/// <summary>Moves its object along a curve, then back along the same curve, and so on.</summary>
public class Floater : Component
{
    private double _startTime;
    private Vector3 _startPosition;
    private int _moveDirection = 1;

    /// <summary>The offset over time; it needs at least one key.</summary>
    public Curve FloatingCurve { get; set; } = Curve.EaseInOut;

    public Vector3 FloatingDirection { get; set; }

    /// <summary>Seconds before the first move.</summary>
    public float Delay { get; set; }

    protected override void OnStarted()
    {
        _startTime = Clock.Time;
        _startPosition = Transform.LocalPosition;
    }

    protected override void OnUpdate()
    {
        if (Delay > 0)
        {
            Delay -= Clock.DeltaTime;
            _startTime = Clock.Time;
            return;
        }

        var time = (float)(Clock.Time - _startTime);
        Transform.LocalPosition = _startPosition + FloatingDirection * FloatingCurve.Evaluate(time) * _moveDirection;
        if (time >= FloatingCurve.Keys[^1].Time)
        {
            _startTime = Clock.Time;
            _startPosition = Transform.LocalPosition;
            _moveDirection = -_moveDirection;
        }
    }
}
