using Kestrova.Engine;

namespace Kestrova.Core.Flow.Rx;

/// <summary>The base of an operator's observer: passes the one end on, and disposal up.</summary>
public abstract class BasicFuseableObserver<T, R>(IFlowObserver<R> downstream) : IFlowObserver<T>, IDisposable
{
    private IDisposable? _upstream;
    private bool _isDisposed;

    protected IFlowObserver<R> Downstream { get; } = downstream;

    /// <summary>Whether the end has been passed on.</summary>
    protected bool Done { get; private set; }

    public virtual void OnSubscribe(IDisposable disposable)
    {
        _upstream = disposable;
        Downstream.OnSubscribe(this);
    }

    public virtual void OnError(Exception exception)
    {
        if (Done)
        {
            EngineLog.Warning(exception);
            return;
        }

        Done = true;
        Downstream.OnError(exception);
    }

    public virtual void OnComplete()
    {
        if (Done)
            return;

        Done = true;
        Downstream.OnComplete();
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_isDisposed)
            return;

        _isDisposed = true;
        _upstream?.Dispose();
    }

    public abstract void OnNext(T value);

    /// <summary>Ends the stream from here: nothing more comes down, and the error is passed on.</summary>
    protected void Fail(Exception exception)
    {
        _upstream?.Dispose();
        OnError(exception);
    }
}
