/*
 * Wraps a job so that a runner such as ActionThread can queue it without this action's own
 * reference keeping the handler alive. The factories differ in the job they build; only Just can
 * take a clear action. Whether the handler still exists is looked up when the routine takes its
 * first step, and again in Clear.
 */
using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Core.Actions;

/// <summary>A routine as an action, run only while the object that it works for exists.</summary>
public sealed class IEnumeratorAction : IAction
{
    /// <summary>
    /// The job is a single enumerator, not a recipe for one: the jobs built by WaitThen can run
    /// through only once, so each post needs a new action.
    /// </summary>
    private IEnumeratorAction(object handler, IEnumerator? job, Action? onClearAction = null) =>
        (JobHandler, Job, OnClearAction) = (new(handler), job, onClearAction);

    public WeakReference<object> JobHandler { get; }

    public IEnumerator? Job { get; }

    public Action? OnClearAction { get; }

    public static IEnumeratorAction Just(object handler, IEnumerator? job, Action? onClearAction = null) => new(handler, job, onClearAction);

    /// <summary>Calls the action in the next frame.</summary>
    public static IEnumeratorAction Callable(object handler, Action? action) => new(handler, WaitThen(null, action));

    public static IEnumeratorAction Delay(object handler, float seconds) => DelayAction(handler, seconds, null);

    public static IEnumeratorAction DelayAction(object handler, float seconds, Action? action) =>
        new(handler, WaitThen(new WaitSeconds(seconds), action));

    /// <summary>Waits for anything that a routine can wait for.</summary>
    public static IEnumeratorAction WaitFor(object handler, object instruction) => new(handler, WaitThen(instruction, null));

    public IEnumerator Execute()
    {
        if (HandlerExists && Job is not null)
            yield return Job;
    }

    /// <summary>
    /// Stops nothing by itself: ActionThread stops the routine before it calls this, which leaves
    /// only the handler's own tidying up.
    /// </summary>
    public void Clear()
    {
        if (HandlerExists)
            OnClearAction?.Invoke();
    }

    /// <summary>
    /// A destroyed component may still be in memory, so it is ruled out apart from a collected one;
    /// any other object only has to be alive.
    /// </summary>
    private bool HandlerExists => JobHandler.TryGetTarget(out var handler) && handler is not Component { IsDestroyed: true };

    private static IEnumerator WaitThen(object? wait, Action? action)
    {
        yield return wait;
        action?.Invoke();
    }
}
