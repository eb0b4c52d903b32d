/*
 * Forwards each event to its action and drops it when that action is null, errors included.
 * Disposing ends the upstream but does not itself silence the actions.
 */
namespace Kestrova.Core.Flow.Rx;

/// <summary>The end of a chain: hands everything to actions, and is the handle of the subscription.</summary>
public class LambdaObserver<T>(Action<T>? onNextAction, Action<Exception>? onErrorAction, Action? onCompleteAction) : IFlowObserver<T>, IDisposable
{
    private IDisposable? _upstream;
    private bool _isDisposed;

    public void OnSubscribe(IDisposable disposable)
    {
        _upstream = disposable;
        // Dispose may have run before the handle came and found no upstream to end, so the late
        // handle is ended here.
        if (_isDisposed)
            disposable.Dispose();
    }

    public void OnNext(T value) => onNextAction?.Invoke(value);

    public void OnError(Exception exception) => onErrorAction?.Invoke(exception);

    public void OnComplete() => onCompleteAction?.Invoke();

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_isDisposed)
            return;

        _isDisposed = true;
        _upstream?.Dispose();
    }
}
