/*
 * Each subscription gets its own emitter, which is also the handle given to the observer. The
 * observer receives that handle before the producer runs, so it can dispose during the first
 * value. The producer runs on the subscribing thread, and whatever escapes it, a throw from the
 * observer's OnNext included, goes to the emitter's OnError.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Flow.Rx;

/// <summary>An observable made of a function that produces into an emitter.</summary>
public class ObservableCreate<T>(ObservableOnSubscribe<T> source) : Observable<T>
{
    protected override void SubscribeActual(IFlowObserver<T> observer)
    {
        var emitter = new CreateEmitter(observer);
        observer.OnSubscribe(emitter);
        try
        {
            source(emitter);
        }
        catch (Exception exception)
        {
            emitter.OnError(exception);
        }
    }

    private sealed class CreateEmitter(IFlowObserver<T> downstream) : IEmitter<T>, IDisposable
    {
        private bool _isDisposed;

        public void OnNext(T value)
        {
            if (!_isDisposed)
                downstream.OnNext(value);
        }

        public void OnError(Exception error)
        {
            if (_isDisposed)
            {
                EngineLog.Warning(error);
                return;
            }

            try
            {
                downstream.OnError(error);
            }
            finally
            {
                // Closes the emitter even if the observer throws, so no second end can follow.
                Dispose();
            }
        }

        public void OnComplete()
        {
            if (_isDisposed)
                return;

            try
            {
                downstream.OnComplete();
            }
            finally
            {
                // If the observer throws here and the producer lets it through, SubscribeActual
                // calls OnError, which finds the emitter closed and only logs.
                Dispose();
            }
        }

        public void Dispose() => _isDisposed = true;
    }
}
