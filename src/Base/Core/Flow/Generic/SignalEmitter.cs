using Kestrova.Core.Logs;

namespace Kestrova.Core.Flow.Generic;

/// <summary>Delivers signals one after another, each to all receivers before the next.</summary>
public abstract class SignalEmitter : ISource, ISourceEmitter
{
    private uint _dataQueue;
    private bool _emitting;

    public event Action? Emitter;

    public virtual IDisposable Subscribe(Action receiver) => new DataSubscription(this, receiver);

    /// <summary>Delivers a signal now, or after the running delivery when called from a receiver.</summary>
    public virtual void Accept()
    {
        _dataQueue++;
        if (_emitting)
            return;

        _emitting = true;
        for (; _dataQueue > 0; _dataQueue--)
        {
            var receivers = Emitter;
            OnDelivering();
            foreach (var receiver in Delegate.EnumerateInvocationList(receivers))
            {
                try
                {
                    receiver();
                }
                catch (Exception exception)
                {
                    Log.Error(exception);
                }
            }
        }

        _emitting = false;
    }

    /// <summary>Called at each signal just before the receivers get it.</summary>
    protected virtual void OnDelivering()
    {
    }
}
