using Kestrova.Core.Logs;

namespace Kestrova.Core.Flow.Generic;

/// <summary>Delivers values one after another, each to all receivers before the next.</summary>
/// <remarks>The receiver list is immutable and swapped whole, so that a delivery takes no lock and allocates nothing.</remarks>
public abstract class ValueEmitter<T> : ISource<T>, ISourceEmitter<T>
{
    private readonly Queue<T> _dataQueue = new();
    private bool _emitting;

    public event Action<T>? Emitter;

    protected bool HasReceivers => Emitter is not null;

    public virtual IDisposable Subscribe(Action<T> receiver) => new DataSubscription<T>(this, receiver);

    /// <summary>Delivers the value now, or after the running delivery when called from a receiver.</summary>
    public virtual void Accept(T data)
    {
        _dataQueue.Enqueue(data);
        if (_emitting)
            return;

        _emitting = true;
        while (_dataQueue.TryDequeue(out var next))
        {
            var receivers = Emitter;
            OnDelivering(next);
            foreach (var receiver in Delegate.EnumerateInvocationList(receivers))
            {
                try
                {
                    receiver(next);
                }
                catch (Exception exception)
                {
                    // One receiver's fault must not keep the news from the others, nor stop whoever tells them.
                    Log.Error(exception);
                }
            }
        }

        _emitting = false;
    }

    /// <summary>Called with each value just before the receivers get it.</summary>
    protected virtual void OnDelivering(T data)
    {
    }
}
