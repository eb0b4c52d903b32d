using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Core.Actions;

/// <summary>An action that runs others, and timed steps of its own, and abandons them together.</summary>
public abstract class ActionController : IAction
{
    private readonly List<IAction> _children = [];
    private readonly List<Routine> _coroutines = [];

    public virtual void Clear()
    {
        _coroutines.ForEach(static routine => routine.Stop());
        _coroutines.Clear();
        IAction[] children = [.. _children];
        _children.Clear();
        foreach (var child in children)
            child.Clear();
    }

    public abstract IEnumerator Execute();

    /// <summary>Starts a routine beside this action's own. It runs on the application, so it outlives scenes.</summary>
    protected Routine StartCoroutine(IEnumerator routine)
    {
        var handler = KSApplication.Handler ?? throw new InvalidOperationException("No application is running.");
        var started = handler.StartRoutine(routine);
        _coroutines.Add(started);
        return started;
    }

    protected void PostDelay(float seconds, Action? action) => StartCoroutine(WaitThen(seconds, action));

    /// <summary>The child's routine, for this action's own to wait for.</summary>
    protected IEnumerator ExecuteChild(IAction child)
    {
        _children.Add(child);
        return child.Execute();
    }

    private static IEnumerator WaitThen(float seconds, Action? action)
    {
        yield return new WaitSeconds(seconds);
        action?.Invoke();
    }
}
