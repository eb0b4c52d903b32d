/*
 * Checks the order of values, errors and completion in the observable chain. Listen writes the
 * three kinds of signal into the one list _heard, so a single comparison covers both content and
 * order.
 */
using Kestrova.Core.Flow.Rx;

namespace Kestrova.Core.Tests.Flow;

public sealed class ObservableTests
{
    private readonly List<object> _heard = [];

    [Fact]
    public void Values_come_first_and_then_exactly_one_end()
    {
        Listen(Observable.Just(5));
        Listen(Observable.FromArray<int>([]));
        Listen(Observable.FromCallable<string>(() => null!));
        // The exception in Map ends the sequence, so 3 is not heard.
        Listen(Observable.FromArray([1, 2, 3]).Map(value => value == 2 ? throw new FormatException("two") : value * 10));
        // What follows OnComplete is dropped, both the value 2 and the exception.
        Listen(Observable.Create<int>(emitter =>
        {
            emitter.OnNext(1);
            emitter.OnComplete();
            emitter.OnNext(2);
            throw new FormatException("late");
        }));

        Assert.Equal([5, "end", "end", "PelluxFlow: function returns rull result!", 10, "two", 1, "end"], _heard);
        Assert.Throws<NullObserverException>(() => Observable.Just(1).Subscribe(null!));
    }

    [Fact]
    public void A_side_action_that_throws_costs_its_own_value_only()
    {
        Listen(Observable.FromArray([1, 2, 3])
            .DoOnNext(value => _ = value == 2 ? throw new FormatException() : value)
            .DoOnComplete(() => _heard.Add("completing"))
            .DoOnTerminate(() => _heard.Add("over")));

        Assert.Equal([1, 3, "completing", "end", "over"], _heard);
    }

    [Fact]
    public void Disposing_during_the_run_silences_the_producer()
    {
        // Created before the chain, so that the side action can dispose it while Subscribe is
        // still delivering; neither 2 and 3 nor the end then arrive.
        var observer = new LambdaObserver<int>(null, null, () => _heard.Add("end"));
        Observable.FromArray([1, 2, 3]).DoOnNext(value =>
        {
            _heard.Add(value);
            observer.Dispose();
        }).Subscribe(observer);

        Assert.Equal([1], _heard);
    }

    private void Listen<T>(Observable<T> source) =>
        source.Subscribe(value => _heard.Add(value!), error => _heard.Add(error.Message), () => _heard.Add("end"));
}
