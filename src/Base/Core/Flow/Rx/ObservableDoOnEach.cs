/*
 * Puts an observer between source and subscriber that runs the optional callbacks around each
 * event. Subscribing builds this observer and hands it to the source; it then passes itself down
 * as the handle, so disposal travels from the subscriber through it to the upstream. Every step
 * runs inside Guard, which also catches what the downstream throws, so such an exception does not
 * travel back to the producer.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Flow.Rx;

/// <summary>Calls back at each step of a stream. A callback that throws is logged, and the stream stays open.</summary>
public class ObservableDoOnEach<T>(
    IFlowObservable<T> source,
    Consumer<T>? onNextConsumer,
    Consumer<Exception>? onErrorConsumer,
    Action? onCompleteConsumer,
    Action? onTerminateConsumer) : Observable<T>
{
    protected override void SubscribeActual(IFlowObserver<T> observer) => source.Subscribe(
        new DoOnEachObserver(observer, onNextConsumer, onErrorConsumer, onCompleteConsumer, onTerminateConsumer));

    private sealed class DoOnEachObserver(
        IFlowObserver<T> downstream,
        Consumer<T>? onNextConsumer,
        Consumer<Exception>? onErrorConsumer,
        Action? onCompleteConsumer,
        Action? onTerminateConsumer) : IFlowObserver<T>, IDisposable
    {
        private IDisposable? _upstream;
        private bool _done;
        private bool _isDisposed;

        public void OnSubscribe(IDisposable disposable)
        {
            _upstream = disposable;
            downstream.OnSubscribe(this);
        }

        public void OnNext(T value)
        {
            if (_done)
                return;

            // One guard covers both calls: when the consumer throws, this value is not passed on,
            // but later ones are. With values 1, 2, 3 and a throw at 2, the downstream gets 1 and
            // 3.
            Guard(() =>
            {
                onNextConsumer?.Invoke(value);
                downstream.OnNext(value);
            });
        }

        public void OnError(Exception exception)
        {
            if (_done)
            {
                EngineLog.Warning(exception);
                return;
            }

            // Set before the callbacks run, so an event raised from within them, or after a failed
            // one, counts as coming after the end.
            _done = true;
            Guard(() =>
            {
                onErrorConsumer?.Invoke(exception);
                downstream.OnError(exception);
                onTerminateConsumer?.Invoke();
            });
        }

        public void OnComplete()
        {
            if (_done)
                return;

            _done = true;
            // The order matters: a throw in one call skips those after it.
            Guard(() =>
            {
                onCompleteConsumer?.Invoke();
                downstream.OnComplete();
                onTerminateConsumer?.Invoke();
            });
        }

        public void Dispose()
        {
            if (_isDisposed)
                return;

            _isDisposed = true;
            _upstream?.Dispose();
        }

        private static void Guard(Action step)
        {
            try
            {
                step();
            }
            catch (Exception exception)
            {
                EngineLog.Warning(exception);
            }
        }
    }
}
