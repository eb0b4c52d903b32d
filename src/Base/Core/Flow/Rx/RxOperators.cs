namespace Kestrova.Core.Flow.Rx;

/// <summary>What can be done with an observable.</summary>
public static class RxOperators
{
    /// <summary>Starts the stream. The result ends the subscription.</summary>
    public static IDisposable Subscribe<T>(
        this IFlowObservable<T> source,
        Action<T>? onNext,
        Action<Exception>? onError = null,
        Action? onComplete = null)
    {
        var observer = new LambdaObserver<T>(onNext, onError, onComplete);
        source.Subscribe(observer);
        return observer;
    }

    /// <summary>Calls the consumer with each value before it is passed on.</summary>
    public static Observable<T> DoOnNext<T>(this IFlowObservable<T> source, Consumer<T> consumer) =>
        new ObservableDoOnEach<T>(source, consumer, null, null, null);

    public static Observable<T> DoOnError<T>(this IFlowObservable<T> source, Consumer<Exception> consumer) =>
        new ObservableDoOnEach<T>(source, null, consumer, null, null);

    public static Observable<T> DoOnComplete<T>(this IFlowObservable<T> source, Action consumer) =>
        new ObservableDoOnEach<T>(source, null, null, consumer, null);

    /// <summary>Calls the consumer after the subscriber has had the end, whichever it was.</summary>
    public static Observable<T> DoOnTerminate<T>(this IFlowObservable<T> source, Action consumer) =>
        new ObservableDoOnEach<T>(source, null, null, null, consumer);

    public static Observable<R> Map<T, R>(this IFlowObservable<T> source, Function<T, R> mapper) => new ObservableMap<T, R>(source, mapper);
}
