using Kestrova.Core.Logs;

namespace Kestrova.Engine.Tasks;

/// <summary>Runs what other threads have handed over, all of it in the next frame.</summary>
public class MainThreadBehaviour : Component
{
    private readonly Lock _syncRoot = new();
    private List<Action> _callOnUpdate = [];
    private List<Action> _executions = [];

    /// <summary>The thread that created this component.</summary>
    public int MainThreadId { get; } = System.Environment.CurrentManagedThreadId;

    /// <summary>Queues an action for the next frame, from any thread.</summary>
    public void CallOnUpdate(Action action)
    {
        lock (_syncRoot)
            _callOnUpdate.Add(action);
    }

    protected override void OnUpdate()
    {
        // What is queued while the batch runs goes to the other list and waits for the next frame.
        lock (_syncRoot)
            (_executions, _callOnUpdate) = (_callOnUpdate, _executions);

        foreach (var execution in _executions)
        {
            try
            {
                execution();
            }
            catch (Exception exception)
            {
                Log.Error(exception);
            }
        }

        _executions.Clear();
    }
}
