/*
 * Extension methods that return changed copies, as the vectors and quaternions are value types;
 * the caller has to use the result. The Vector3 replacements for NaN all go through NanTo and
 * differ only in the number they pass.
 */
using System.Numerics;

namespace Kestrova.Core.Extentions;

/// <summary>Makes vectors out of numbers, changes single components, and replaces values that are no numbers.</summary>
/// <remarks>A value counts as no number when its x is none.</remarks>
public static class VectorsExtentions
{
    public delegate float FloatAction(float value);

    public static Vector3 NanToZero(this Vector3 vector) => vector.NanTo(0);

    public static Vector3 NanTo360(this Vector3 vector) => vector.NanTo(360);

    /// <summary>
    /// Gives a small value other than zero, so that a scale or divisor made from it does not become
    /// 0.
    /// </summary>
    public static Vector3 NanToTinyOne(this Vector3 vector) => vector.NanTo(0.01f);

    public static Vector3 NanToOne(this Vector3 vector) => vector.NanTo(1);

    public static Quaternion NanToIdentity(this Quaternion rotation) => float.IsNaN(rotation.X) ? Quaternion.Identity : rotation;

    public static Vector2 ToVector2(this float value) => new(value);

    public static Vector3 ToVector3(this float value) => new(value);

    public static Vector3 ToVector3(this Vector2 vector, float z) => new(vector, z);

    public static Vector3 ToVectorX(this float value) => new(value, 0, 0);

    public static Vector3 ToVectorY(this float value) => new(0, value, 0);

    public static Vector3 ToVectorZ(this float value) => new(0, 0, value);

    /// <summary>
    /// The function gets the present component and returns the new one: (2, 5) with v =&gt; v + 1
    /// becomes (3, 5).
    /// </summary>
    public static Vector2 WithX(this Vector2 vector, FloatAction action) => vector with { X = action(vector.X) };

    public static Vector2 WithY(this Vector2 vector, FloatAction action) => vector with { Y = action(vector.Y) };

    public static Vector3 WithX(this Vector3 vector, FloatAction action) => vector with { X = action(vector.X) };

    public static Vector3 WithY(this Vector3 vector, FloatAction action) => vector with { Y = action(vector.Y) };

    public static Vector3 WithZ(this Vector3 vector, FloatAction action) => vector with { Z = action(vector.Z) };

    /// <summary>
    /// Replaces all three components at once: (NaN, 2, 3) with 360 becomes (360, 360, 360). Only X
    /// is tested, so (1, NaN, 3) comes back unchanged.
    /// </summary>
    private static Vector3 NanTo(this Vector3 vector, float value) => float.IsNaN(vector.X) ? new(value) : vector;
}
