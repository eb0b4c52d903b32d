namespace Kestrova.Core.Animations;

/// <summary>Changes nothing for a while: a timed pause with a start and an end.</summary>
public sealed class EmptyAnimation : BaseAnimation
{
    protected override bool IsAnimationSettingsValid() => true;
}
