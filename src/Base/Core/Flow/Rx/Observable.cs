namespace Kestrova.Core.Flow.Rx;

/// <summary>Makes observables. Nothing runs until somebody subscribes, and every subscription runs the producer again.</summary>
public abstract class Observable
{
    public static Observable<R> Create<R>(ObservableOnSubscribe<R> source) => new ObservableCreate<R>(source);

    /// <summary>Emits the value, then completes.</summary>
    public static Observable<R> Just<R>(R value) => FromArray([value]);

    /// <summary>Emits every element in order, then completes.</summary>
    public static Observable<R> FromArray<R>(R[] array) => Create<R>(emitter =>
    {
        foreach (var item in array)
            emitter.OnNext(item);

        emitter.OnComplete();
    });

    /// <summary>Emits what the callable returns, then completes; null or an exception ends in an error.</summary>
    public static Observable<R> FromCallable<R>(Callable<R> callable) => Create<R>(emitter =>
    {
        R result;
        try
        {
            result = callable();
        }
        catch (Exception exception)
        {
            emitter.OnError(exception);
            return;
        }

        if (result is null)
        {
            emitter.OnError(new NullResultException());
            return;
        }

        emitter.OnNext(result);
        emitter.OnComplete();
    });
}

/// <summary>The base of every observable.</summary>
public abstract class Observable<T> : Observable, IFlowObservable<T>
{
    public virtual void Subscribe(IFlowObserver<T> observer) => SubscribeActual(observer ?? throw new NullObserverException());

    protected abstract void SubscribeActual(IFlowObserver<T> observer);
}
