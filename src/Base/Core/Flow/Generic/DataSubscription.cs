namespace Kestrova.Core.Flow.Generic;

/// <summary>The handle of one receiver of a source of values.</summary>
public class DataSubscription<T> : IDisposable
{
    private readonly ISourceEmitter<T>? _emitter;
    private readonly Action<T>? _receiver;
    private bool _isDisposed;

    public DataSubscription(ISourceEmitter<T>? emitter, Action<T>? receiver)
    {
        _emitter = emitter;
        // A receiver of a base type cannot stand in one list with receivers of T, so it gets a T of its own.
        _receiver = receiver is null || receiver.GetType() == typeof(Action<T>) ? receiver : receiver.Invoke;
        if (_emitter is not null)
            _emitter.Emitter += _receiver;
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_isDisposed)
            return;

        if (_emitter is not null)
            _emitter.Emitter -= _receiver;

        _isDisposed = true;
    }
}

/// <summary>The handle of one receiver of a source of signals.</summary>
public class DataSubscription : IDisposable
{
    private readonly ISourceEmitter? _emitter;
    private readonly Action? _receiver;
    private bool _isDisposed;

    public DataSubscription(ISourceEmitter? emitter, Action? receiver)
    {
        _emitter = emitter;
        _receiver = receiver;
        if (_emitter is not null)
            _emitter.Emitter += _receiver;
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_isDisposed)
            return;

        if (_emitter is not null)
            _emitter.Emitter -= _receiver;

        _isDisposed = true;
    }
}
