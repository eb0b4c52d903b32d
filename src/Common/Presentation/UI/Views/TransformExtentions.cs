using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Remembers an object's place and brings it, or another one, back there.</summary>
public static class TransformExtentions
{
    public static TransformSnapshot TakeTransfromSnapshot(this Transform transform) => new()
    {
        LocalPosition = transform.LocalPosition,
        WoldPosition = transform.WorldPosition,
        LocalScale = transform.LocalScale,
        LossyScale = transform.WorldScale,
        LocalRotationEuler = transform.LocalEulerAngles,
        WorldRotationEuler = transform.EulerAngles,
        LocalRotation = Rotation(transform.LocalEulerAngles),
        WolrdRotation = Rotation(transform.EulerAngles),
    };

    public static TransformSnapshot TakeTransfromSnapshot(this Component component) => component.Transform.TakeTransfromSnapshot();

    public static TransformSnapshot TakeTransfromSnapshot(this SceneObject item) => item.Transform.TakeTransfromSnapshot();

    /// <summary>Restores the place, the turn and the size as seen in the world, whatever the parent is now.</summary>
    public static void ApplyTransform(this Transform transform, TransformSnapshot snapshot)
    {
        transform.WorldPosition = snapshot.WoldPosition;
        transform.EulerAngles = snapshot.WorldRotationEuler;
        transform.LocalScale = Approximately.Equal(transform.LocalScale.X, 0)
            ? snapshot.LocalScale
            : transform.LocalScale * (snapshot.LossyScale.X / transform.WorldScale.X);
    }

    public static void ApplyTransform(this Component component, TransformSnapshot snapshot) => component.Transform.ApplyTransform(snapshot);

    public static void ApplyTransform(this SceneObject item, TransformSnapshot snapshot) => item.Transform.ApplyTransform(snapshot);

    private static Quaternion Rotation(Vector3 degrees)
    {
        var radians = degrees * (MathF.PI / 180);
        return Quaternion.CreateFromYawPitchRoll(radians.Y, radians.X, radians.Z);
    }
}
