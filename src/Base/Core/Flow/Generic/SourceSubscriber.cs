namespace Kestrova.Core.Flow.Generic;

/// <summary>What an operator keeps for one receiver: the receiver and the subscription that feeds it.</summary>
public abstract class SourceSubscriber<R>(Action<R> receiver) : IDisposable
{
    private IDisposable? _upstream;

    /// <summary>Where the results go; null once disposed.</summary>
    protected Action<R>? Receiver { get; private set; } = receiver;

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        Receiver = null;
        _upstream?.Dispose();
        _upstream = null;
    }

    /// <summary>Keeps the upstream subscription, or releases it when its replay has already ended this subscriber.</summary>
    protected void Hold(IDisposable upstream)
    {
        if (Receiver is null)
        {
            upstream?.Dispose();
            return;
        }

        _upstream = upstream;
    }
}
