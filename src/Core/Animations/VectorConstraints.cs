namespace Kestrova.Core.Animations;

/// <summary>The axes along which a move leaves its target alone.</summary>
public sealed record VectorConstraints
{
    /// <summary>Moves in the world's space instead of the parent's.</summary>
    public bool IgnoreLocalSpace { get; init; }

    public bool IgnoreX { get; init; }

    public bool IgnoreY { get; init; }

    public bool IgnoreZ { get; init; }
}
