using System.Numerics;
using Kestrova.Engine;

namespace Pellux.Utils;

/// <summary>Turns its object steadily.</summary>
public class Rotator : Component
{
    /// <summary>Degrees a second around each axis.</summary>
    public Vector3 Direction { get; set; }

    protected override void OnUpdate() => Transform.EulerAngles += Direction * Clock.DeltaTime;
}
