/*
 * Subscribing wraps the observer in a MapObserver, which runs the mapper on each value as it
 * arrives. A null result is passed on like any other.
 */
namespace Kestrova.Core.Flow.Rx;

/// <summary>Converts each value; a mapper that throws ends the stream with its error.</summary>
public class ObservableMap<T, R>(IFlowObservable<T> source, Function<T, R> mapper) : Observable<R>
{
    protected override void SubscribeActual(IFlowObserver<R> observer) => source.Subscribe(new MapObserver(observer, mapper));

    private sealed class MapObserver(IFlowObserver<R> downstream, Function<T, R> mapper) : BasicFuseableObserver<T, R>(downstream)
    {
        public override void OnNext(T value)
        {
            if (Done)
                return;

            R result;
            try
            {
                result = mapper(value);
            }
            catch (Exception exception)
            {
                // Ends the upstream and sets Done, so values still arriving are ignored.
                Fail(exception);
                return;
            }

            // Outside the try, so a throwing downstream is not taken for a mapper's error.
            Downstream.OnNext(result);
        }
    }
}
