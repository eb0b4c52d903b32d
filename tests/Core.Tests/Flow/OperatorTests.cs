/*
 * Feeds the flow operators by hand and compares everything the receivers heard, in order, with an
 * expected list. Each test chains operators onto a source, subscribes, pushes values with Accept
 * and then reads the shared log. Watched adds a count of open subscriptions, which shows whether
 * an operator lets go of its source. The debounce tests also step a headless host, because their
 * deliveries wait for time to pass.
 */
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Engine;

namespace Kestrova.Core.Tests.Flow;

public sealed class OperatorTests
{
    private readonly List<object> _heard = [];

    [Fact]
    public void Map_filter_and_side_actions_work_per_receiver()
    {
        var source = new DataSource<int>(0);
        source.DoOnNext(value => _heard.Add("saw " + value)).Filter(value => value % 2 == 0).Map(value => value * 10).Subscribe(Hear);

        source.Accept(1);
        source.Accept(2);

        // 0 is held by the source, so it passes the whole chain during Subscribe; 1 is seen by the
        // side action but stopped by the filter, and 2 arrives as 20.
        Assert.Equal(["saw 0", 0, "saw 1", "saw 2", 20], _heard);
    }

    [Fact]
    public void Once_on_a_source_that_holds_a_value_is_over_when_subscribe_returns()
    {
        var source = new Watched(5);
        // The held 5 arrives while Subscribe is still running, so Once is finished before its
        // caller has a handle to dispose, and must still leave the source.
        source.Once().Subscribe(Hear);
        source.Take(0).Subscribe(Hear);
        Assert.Equal(0, source.Receivers);

        var pair = source.Take(2);
        pair.Subscribe(Hear);
        source.Accept(6);
        source.Accept(7);

        // Once hears 5, Take(0) nothing, and Take(2) the held 5 and then 6; 7 comes too late.
        Assert.Equal([5, 5, 6], _heard);
        Assert.Equal(0, source.Receivers);
    }

    [Theory]
    [InlineData(false, "60:c 160:d")]
    [InlineData(true, "0:a 60:c 120:d")]
    public void Debounce_delivers_the_latest_value_once_a_period(bool emitAsap, string expected)
    {
        using var host = new HeadlessHost(100, 100);
        var now = 0;
        var source = new EventsSource<string>();
        // The lambda captures the loop's variable itself, so each entry carries the time of the
        // frame that delivered it.
        source.Debounce(55, emitAsap).Subscribe(value => _heard.Add($"{now}:{value}"));
        // With steps of 10 ms, a period of 55 ends in the frame at 60. Without emitAsap, d at 100
        // opens a new period and arrives at 160. With it, a goes out at 0 and c at 60, and d at 90
        // falls into the period begun at 60, so it waits until 120.
        var values = new Dictionary<int, string> { [0] = "a", [10] = "b", [20] = "c", [emitAsap ? 90 : 100] = "d" };

        for (; now <= 300; now += 10)
        {
            if (now > 0)
                host.Step(0.01f);

            if (values.TryGetValue(now, out var value))
                source.Accept(value);
        }

        Assert.Equal(expected, string.Join(' ', _heard));
    }

    [Fact]
    public void A_debounced_value_is_dropped_with_its_subscription_and_one_from_its_own_receiver_is_kept()
    {
        using var host = new HeadlessHost(100, 100);
        var source = new EventsSource<int>();
        var dropped = source.Debounce(50, emitAsap: false).Subscribe(value => _heard.Add("dropped"));
        source.Debounce(50, emitAsap: true).Subscribe(value =>
        {
            _heard.Add(value);
            // Accepting from inside the delivery is the point here: 2 and 3 must each survive the
            // period that their predecessor has just opened.
            if (value < 3)
                source.Accept(value + 1);
        });

        source.Accept(1);
        dropped.Dispose();
        for (var i = 0; i < 20; i++)
            host.Step(0.02f);

        Assert.Equal([1, 2, 3], _heard);
    }

    [Fact]
    public void Publish_shares_one_upstream_subscription_and_repeats_the_last_value()
    {
        var source = new Watched(1);
        var shared = source.Publish();
        shared.Subscribe(Hear);
        var second = shared.Subscribe(value => _heard.Add("b" + value));
        source.Accept(2);
        second.Dispose();
        // One receiver is left of two, yet the count would be 1 with both as well, since they
        // share the upstream subscription.
        Assert.Equal(1, source.Receivers);

        shared.Dispose();
        source.Accept(3);

        Assert.Equal([1, "b1", 2, "b2"], _heard);
        Assert.Null(shared.Subscribe(Hear));
    }

    [Fact]
    public void Combine_takes_the_latest_of_each_input_and_zip_pairs_them_by_arrival()
    {
        var (a, b) = (new EventsSource<string>(), new EventsSource<string>());
        new CombineLatestSource<string>(string.Concat, a, b).Subscribe(Hear);
        var zipped = new ZipSource<string>(values => "z" + string.Concat(values), a, b).Subscribe(Hear);

        a.Accept("1");
        a.Accept("2");
        b.Accept("x");
        b.Accept("y");
        zipped.Dispose();
        a.Accept("3");
        b.Accept("z");

        // Nothing comes before x, as b has no value until then. Combine then uses the latest a, 2,
        // while zip still owes the first pair, 1 and x. Combine subscribed first, so its entry
        // precedes that of zip.
        Assert.Equal(["2x", "z1x", "2y", "z2y", "3y", "3z"], _heard);
    }

    [Fact]
    public void Combining_sources_that_hold_values_delivers_before_subscribe_returns()
    {
        new CombineLatestSource<string>(string.Concat, new DataSource<string>("1"), new DataSource<string>("x")).Subscribe(Hear);

        Assert.Equal(["1x"], _heard);
    }

    [Fact]
    public void A_function_made_source_feeds_each_receiver_until_it_is_disposed()
    {
        // Keeps the emitter beyond the subscription, so that 3 can be pushed after disposal and be
        // ignored.
        Action<int>? sink = null;
        var handle = new DataSourceFlow<int>(emit =>
        {
            sink = emit;
            emit(1);
            emit(2);
        }).Subscribe(Hear);

        handle.Dispose();
        sink!(3);

        Assert.Equal([1, 2], _heard);
    }

    private void Hear<T>(T value) => _heard.Add(value!);

    /// <summary>A data source that counts who listens.</summary>
    private sealed class Watched(int value) : ISource<int>
    {
        private readonly DataSource<int> _source = new(value);

        public int Receivers { get; private set; }

        public void Accept(int next) => _source.Accept(next);

        public IDisposable Subscribe(Action<int> receiver)
        {
            Receivers++;
            // The composite releases its members once, so a handle disposed twice lowers the count
            // only once.
            return new CompositeDisposable(_source.Subscribe(receiver), new Leaving(() => Receivers--));
        }
    }

    private sealed class Leaving(Action leave) : IDisposable
    {
        public void Dispose() => leave();
    }
}
