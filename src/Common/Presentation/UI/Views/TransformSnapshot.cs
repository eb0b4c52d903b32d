using System.Numerics;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Where an object was, how large and how turned.</summary>
public sealed record TransformSnapshot
{
    public Vector3 LocalPosition { get; init; }
    public Vector3 WoldPosition { get; init; }
    public Vector3 LocalScale { get; init; }
    public Vector3 LossyScale { get; init; }
    public Vector3 LocalRotationEuler { get; init; }
    public Vector3 WorldRotationEuler { get; init; }
    public Quaternion LocalRotation { get; init; }
    public Quaternion WolrdRotation { get; init; }
}
