using System.Collections;
using Kestrova.Core.Logs;

namespace Kestrova.Core.Utils;

/// <summary>Steps a routine, and the step sequences it yields, so that a fault is logged and only ends it.</summary>
/// <remarks>Whoever runs it goes on after it and can put things in order.</remarks>
internal static class GuardedRoutine
{
    public static IEnumerator Run(IEnumerator routine)
    {
        var running = new Stack<IEnumerator>([routine]);
        while (running.TryPeek(out var steps))
        {
            object? wait;
            try
            {
                if (!steps.MoveNext())
                {
                    running.Pop();
                    continue;
                }

                wait = steps.Current;
            }
            catch (Exception exception)
            {
                Log.Error(exception);
                yield break;
            }

            if (wait is IEnumerator inner)
                running.Push(inner);
            else
                yield return wait;
        }
    }
}
