using System.Collections;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Actions;

/// <summary>Runs actions strictly one after another, on the frames of the component that owns it.</summary>
public sealed class ActionThread(Component owner)
{
    private bool _isBusy;
    private bool _isStarting;
    private int _run;

    /// <summary>The owner, which the thread does not keep alive.</summary>
    public WeakReference<Component> Handler { get; } = new(owner);

    public Routine? ActiveCoroutine { get; private set; }

    public IAction? ActiveAction { get; private set; }

    /// <summary>What waits, the next one first.</summary>
    public List<IAction?> ActionsQueue { get; } = [];

    public bool IsIdle => ActiveAction is null && ActionsQueue.Count == 0;

    public Component? GetHandler() => Handler.TryGetTarget(out var handler) && !handler.IsDestroyed ? handler : null;

    public void Post(IAction? action)
    {
        ActionsQueue.Add(action);
        HandleActionsQueue();
    }

    /// <summary>Puts the action before all others that wait. What runs goes on to its end.</summary>
    public void PostImmediate(IAction? action)
    {
        ActionsQueue.Insert(0, action);
        HandleActionsQueue();
    }

    /// <summary>Abandons the running action and drops the rest.</summary>
    public void Clear()
    {
        ActionsQueue.Clear();
        if (GetHandler() is null)
            return;

        ActiveCoroutine?.Stop();
        var action = ActiveAction;
        Finish();
        action?.Clear();
    }

    /// <summary>Starts what is next. Actions that end at once are followed here, in one loop, however many there are.</summary>
    private void HandleActionsQueue()
    {
        if (_isStarting)
            return;

        _isStarting = true;
        try
        {
            while (ActionsQueue.Count > 0 && !_isBusy)
            {
                if (GetHandler() is not { } handler)
                {
                    Clear();
                    return;
                }

                var action = ActionsQueue[0];
                ActionsQueue.RemoveAt(0);
                Start(handler, action);
            }
        }
        finally
        {
            _isStarting = false;
        }
    }

    private void Start(Component handler, IAction? action)
    {
        var run = ++_run;
        _isBusy = true;
        ActiveAction = action;
        var routine = handler.StartRoutine(Perform(action, run));
        if (run != _run)
        {
            routine.Stop(); // it ended, or was cleared, in its first step
        }
        else if (routine.IsDone)
        {
            Finish(); // a hidden owner runs nothing
        }
        else
        {
            ActiveCoroutine = routine;
        }
    }

    private IEnumerator Perform(IAction? action, int run)
    {
        if (action is not null)
            yield return GuardedRoutine.Run(Execute(action));

        if (run == _run)
        {
            Finish();
            HandleActionsQueue();
        }
    }

    private static IEnumerator Execute(IAction action)
    {
        yield return action.Execute();
    }

    private void Finish()
    {
        _run++;
        _isBusy = false;
        ActiveCoroutine = null;
        ActiveAction = null;
    }
}
