using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a fade ends and, when overridden, begins.</summary>
public sealed record AlphaAnimationParams
{
    public float EndAlpha { get; init; }

    /// <summary>Begins at the given opacity instead of the present one.</summary>
    public bool OverrideStartColorAlpha { get; init; }

    public float StartAlpha { get; init; }

    /// <summary>For graphics: only the colour's opacity counts.</summary>
    public Color EndColorAlpha { get => new(0, 0, 0, EndAlpha); init => EndAlpha = value.A; }

    /// <summary>For graphics: only the colour's opacity counts.</summary>
    public Color StartColorAlpha { get => new(0, 0, 0, StartAlpha); init => StartAlpha = value.A; }
}
