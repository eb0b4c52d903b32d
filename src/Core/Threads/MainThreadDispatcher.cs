using System.Collections;
using Kestrova.Core.Logs;
using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Threads;

/// <summary>Runs posted actions on the main thread, one a frame, in the order of posting.</summary>
public class MainThreadDispatcher : Component
{
    private static MainThreadDispatcher? s_instance;

    private readonly Queue<IEnumerator> _actions = [];

    /// <summary>Queues an action from any thread. What it throws is logged and goes no further.</summary>
    public static void Post(Action? action)
    {
        if (s_instance is { IsDestroyed: false } dispatcher)
        {
            dispatcher.Enqueue(action);
        }
        else if (MainThread.IsCurrent)
        {
            PersistentComponent.Get(ref s_instance, "KS.MainThreadDispatcher").Enqueue(action);
        }
        else
        {
            // Only the main thread may create the dispatcher's object.
            MainThread.Post(() => Post(action));
        }
    }

    public void Enqueue(Action? action) => Enqueue(WrapAction(action));

    public void Enqueue(IEnumerator routine)
    {
        lock (_actions)
            _actions.Enqueue(routine);
    }

    protected override void OnUpdate()
    {
        IEnumerator? executable;
        lock (_actions)
            _actions.TryDequeue(out executable);

        if (executable is not null)
            StartRoutine(executable);
    }

    private static IEnumerator WrapAction(Action? action)
    {
        try
        {
            action?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }

        yield return null;
    }
}
