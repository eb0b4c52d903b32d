using System.Collections;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>
/// Runs the routines of all animations and of the views' timed steps. It lives across scenes, so that hiding
/// an animated object does not interrupt what runs for it.
/// </summary>
public sealed class AnimationsHandler : Component
{
    private static AnimationsHandler? s_instance;

    public static AnimationsHandler Instance => PersistentComponent.Get(ref s_instance, "KS.AnimationsHandler");

    /// <summary>Runs a routine that ends as soon as its owner is gone. Each of its steps takes at least one frame.</summary>
    public Routine StartAnimationCoroutine(Component owner, IEnumerator routine) => StartRoutine(RunFor(owner, routine));

    public void StopAnimationCoroutine(Routine? routine) => StopRoutine(routine);

    private static IEnumerator RunFor(Component owner, IEnumerator routine)
    {
        while (!owner.IsDestroyed && !owner.Object.IsDestroyed && routine.MoveNext())
        {
            if (routine.Current is IEnumerator inner)
                yield return RunFor(owner, inner);
            else if (routine.Current is { } wait)
                yield return wait;

            yield return null;
        }
    }
}
