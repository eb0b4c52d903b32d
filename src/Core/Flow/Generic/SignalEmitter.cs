using System.Runtime.ExceptionServices;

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
        {
            return;
        }

        _emitting = true;
        Exception? failure = null;
        while (_dataQueue > 0)
        {
            _dataQueue--;
            try
            {
                var receivers = Emitter;
                OnDelivering();
                receivers?.Invoke();
            }
            catch (Exception exception)
            {
                // The signals that wait must not be lost with this one: they go out before the error does.
                failure = failure is null ? exception : new AggregateException(failure, exception);
            }
        }

        _emitting = false;
        if (failure is not null)
        {
            ExceptionDispatchInfo.Throw(failure);
        }
    }

    /// <summary>Called at each signal just before the receivers get it.</summary>
    protected virtual void OnDelivering()
    {
    }
}
