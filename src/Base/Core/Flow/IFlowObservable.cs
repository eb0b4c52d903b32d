namespace Kestrova.Core.Flow;

/// <summary>Produces values for one observer per subscription, then at most one end: completion or error.</summary>
public interface IFlowObservable<T>
{
    void Subscribe(IFlowObserver<T> observer);
}

/// <summary>Receives what an observable produces.</summary>
public interface IFlowObserver<T>
{
    /// <summary>Called first, with the handle that ends the subscription.</summary>
    void OnSubscribe(IDisposable disposable);

    void OnNext(T value);

    void OnError(Exception exception);

    void OnComplete();
}

/// <summary>What a producer emits into.</summary>
public interface IEmitter<T>
{
    void OnNext(T value);

    void OnError(Exception error);

    void OnComplete();
}
