using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Where a change of colour ends and, when overridden, begins.</summary>
public sealed record ColorAnimationParams
{
    public Color EndColor { get; init; }

    public bool OverrideStartColor { get; init; }

    public Color StartColor { get; init; }
}

/// <summary>Changes the colour of graphics, opacity included.</summary>
public sealed class UIColorAnimation : ListAnimation<Graphic, Color>
{
    public ColorAnimationParams AnimationParams { get; set; } = new();

    protected override Color GetStart(Graphic item) => AnimationParams.OverrideStartColor ? AnimationParams.StartColor : item.Color;

    protected override void Apply(Graphic item, Color start, float progress) =>
        item.Color = Color.Lerp(start, AnimationParams.EndColor, progress);
}
