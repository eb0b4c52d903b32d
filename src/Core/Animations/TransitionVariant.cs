/*
 * Names a transition's direction; TransitionAnimation picks the exit animation for Auto too.
 */
namespace Kestrova.Core.Animations;

public enum TransitionVariant
{
    Auto = 0,
    Enter = 1,
    Exit = 2,
}
