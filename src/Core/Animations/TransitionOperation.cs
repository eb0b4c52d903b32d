using Kestrova.Engine;

namespace Kestrova.Core.Animations;

/// <summary>Something that is started once and takes a while. Waiting for it, in a routine or with await, starts it.</summary>
public sealed class TransitionOperation(Action<TransitionOperation>? runnable) : WaitCondition
{
    private bool _canRun;
    private bool _waitingForTrigger;
    private Action<TransitionOperation>? _onCompleted;

    /// <summary>A new operation that has nothing left to do.</summary>
    public static TransitionOperation Completed => new(null) { IsCompleted = true };

    public bool IsRunning { get; private set; }

    public bool IsCompleted { get; private set; }

    /// <summary>Raised at the end; a handler added afterwards is called at once.</summary>
    public event Action<TransitionOperation>? OnCompleted
    {
        add
        {
            if (IsCompleted)
                value?.Invoke(this);
            else
                _onCompleted += value;
        }
        remove => _onCompleted -= value;
    }

    protected override bool KeepWaiting
    {
        get
        {
            if (!IsCompleted)
                Run();

            return !IsCompleted;
        }
    }

    public void Run()
    {
        _canRun = true;
        InvalidateRunningState();
    }

    /// <summary>Starts it, and hands back one that has ended, for those who need not wait.</summary>
    public TransitionOperation RunUnawaited()
    {
        Run();
        return Completed;
    }

    /// <summary>Holds the start back until <see cref="ActiveTrigger"/>.</summary>
    public void WaitForTrigger()
    {
        if (!IsRunning && !IsCompleted)
            _waitingForTrigger = true;
    }

    public void ActiveTrigger()
    {
        _waitingForTrigger = false;
        InvalidateRunningState();
    }

    public void Complete()
    {
        (IsCompleted, IsRunning) = (true, false);
        _onCompleted?.Invoke(this);
    }

    private void InvalidateRunningState()
    {
        if (_canRun && !_waitingForTrigger && runnable is not null && !IsCompleted && !IsRunning)
        {
            IsRunning = true;
            runnable(this);
        }
    }
}
