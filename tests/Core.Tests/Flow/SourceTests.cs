/*
 * Pins down the delivery rules of the sources: who hears a value, when, and in what order.
 * DataSource and its relatives hold a value and repeat it to a new receiver, while EventsSource
 * passes on only what comes after the subscription. Most tests subscribe receivers made by Hear,
 * push values and compare the shared log, where a name before each value tells the receivers
 * apart. Several receivers call back into their source during a delivery, which is where the order
 * matters most. The last tests cover the composite handle and the optional value.
 */
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;

namespace Kestrova.Core.Tests.Flow;

public sealed class SourceTests
{
    private readonly List<string> _heard = [];

    [Fact]
    public void A_data_source_hands_its_last_value_to_new_receivers_until_cleared()
    {
        var source = new DataSource<int>();
        Assert.Equal("no value", Assert.Throws<InvalidOperationException>(() => source.GetValue()).Message);
        Assert.Equal((9, false), (source.GetValueOrDefault(9), source.HasValue()));

        source.Subscribe(Hear<int>("a"));
        source.Accept(1);
        // An equal value is delivered again, not merged with the one before, hence a1 twice.
        source.Accept(1);
        source.Subscribe(Hear<int>("b"));
        // Clearing forgets the value but tells no one, so c hears nothing and a gets no further
        // entry.
        source.Clear();
        source.Subscribe(Hear<int>("c"));

        Assert.Equal(["a1", "a1", "b1"], _heard);
    }

    [Fact]
    public void Values_accepted_during_a_delivery_wait_until_every_receiver_has_had_the_current_one()
    {
        var source = new DataSource<int>();
        source.Subscribe(value =>
        {
            if (value == 1)
            {
                source.Accept(2);
                source.Accept(3);
                // The nested values are queued: GetValue still gives 1, and b hears 1 before 2 and
                // 3.
                _heard.Add($"still {source.GetValue()}");
            }
        });
        source.Subscribe(Hear<int>("b"));

        source.Accept(1);

        Assert.Equal(["still 1", "b1", "b2", "b3"], _heard);
    }

    [Fact]
    public void Receivers_may_come_and_go_during_a_delivery()
    {
        var data = new DataSource<int>();
        var events = new EventsSource<int>();
        IDisposable? leaving = null;
        foreach (var (source, name) in new[] { ((ValueEmitter<int>)data, "d"), (events, "e") })
        {
            // This receiver comes first in the order, so it adds one receiver and removes another
            // before the old one has had its turn.
            source.Once().Subscribe(_ =>
            {
                source.Subscribe(Hear<int>(name + "new"));
                leaving!.Dispose();
            });
            leaving = source.Subscribe(Hear<int>(name + "old"));
            source.Accept(1);
            source.Accept(2);
        }

        // A delivery goes to those subscribed when it began, so old still hears 1 although its
        // handle is already disposed. The new receiver hears 1 only from the data source, which
        // repeats its held value on Subscribe; from the events source it first hears 2.
        Assert.Equal(["dnew1", "dold1", "dnew2", "eold1", "enew2"], _heard);
    }

    [Fact]
    public void Each_subscription_of_one_receiver_counts_and_is_released_once()
    {
        var source = new EventsSource<int>();
        var receiver = Hear<int>("r");
        var first = source.Subscribe(receiver);
        source.Subscribe(receiver);

        first.Dispose();
        // The second Dispose must not take away the other subscription, which has the same
        // delegate and could be mistaken for this one.
        first.Dispose();
        source.Accept(1);

        Assert.Equal(["r1"], _heard);
    }

    [Fact]
    public void A_source_of_a_derived_type_serves_receivers_of_the_base_type_too()
    {
        var source = new EventsSource<string>();
        // Works by covariance, which the language allows for reference types only. Disposing the
        // handle must find the receiver again although it was added as one of object.
        ISource<object> asObjects = source;
        var handle = asObjects.Subscribe(Hear<object>("o"));
        source.Subscribe(Hear<string>("s"));

        source.Accept("1");
        handle.Dispose();
        source.Accept("2");

        Assert.Equal(["o1", "s1", "s2"], _heard);
    }

    [Fact]
    public void A_receiver_that_throws_keeps_no_value_from_the_others()
    {
        var source = new DataSource<int>();
        source.Subscribe(value =>
        {
            if (value == 1)
            {
                source.Accept(2);
                // The exception does not come out of Accept, or the test would end here. The 2
                // queued just before it is still delivered after b has had 1, and the source goes
                // on to take 3.
                throw new FormatException();
            }
        });
        source.Subscribe(Hear<int>("b"));

        source.Accept(1);
        source.Accept(3);

        Assert.Equal(["b1", "b2", "b3"], _heard);
    }

    [Fact]
    public void Signals_are_never_merged_and_a_data_source_repeats_that_one_was_sent()
    {
        var source = new DataSource();
        var sent = 0;
        source.Subscribe(() =>
        {
            _heard.Add("a");
            // Only the first delivery sends more, so one signal from outside and three nested ones
            // make four entries.
            if (sent++ == 0)
            {
                source.Accept();
                source.Accept();
                source.Accept();
            }
        });

        source.Accept();
        source.Subscribe(() => _heard.Add("late"));
        // A source without a value type holds only the fact that a signal was sent; hasData sets
        // that from the start, so ready is heard at once.
        new DataSource(hasData: true).Subscribe(() => _heard.Add("ready"));
        new EventsSource().Subscribe(() => _heard.Add("never"));

        Assert.Equal(["a", "a", "a", "a", "late", "ready"], _heard);
    }

    [Fact]
    public void Editing_delivers_the_value_again_even_without_an_editor()
    {
        var source = new MutableDataSource<List<int>>([1]);
        var property = new BehaviorProperty<int>(3);
        source.Subscribe(list => _heard.Add(string.Join("", list)));
        property.Subscribe(Hear<int>("p"));

        source.Edit(list => { list.Add(2); });
        // The cast picks one of the two overloads, as a bare null would fit both the action and
        // the function. Without an editor the unchanged value is simply delivered again.
        source.Edit((Action<List<int>>?)null);
        // A function replaces the value by what it returns, where an action changes the held list
        // in place.
        source.Edit(list => [.. list, 3]);
        property.Edit(value => value + 1);
        property.Edit((Action<int>?)null);

        Assert.Equal(["1", "p3", "12", "12", "123", "p4", "p4"], _heard);
        Assert.Equal(4, property);
    }

    [Fact]
    public void The_two_properties_differ_in_when_a_nested_set_shows()
    {
        foreach (var property in new IMutableProperty<int>[] { new BehaviorProperty<int>(0), new PublisherProperty<int>(0) })
        {
            property.Subscribe(value =>
            {
                if (value == 1)
                {
                    property.Set(2);
                    _heard.Add($"get{property.Get()}");
                }
            });
            property.Subscribe(Hear<int>("b"));
            property.Set(1);
        }

        // BehaviorProperty repeats 0 to b on Subscribe and still shows 1 after the nested Set.
        // PublisherProperty repeats nothing and shows 2 at once. Both deliver 1 to b before 2.
        Assert.Equal(["b0", "get1", "b1", "b2", "get2", "b1", "b2"], _heard);
    }

    [Fact]
    public void A_composite_releases_its_members_in_order_and_refuses_new_ones_once_disposed()
    {
        var bag = new CompositeDisposable(Member("1"), null, Member("2"));
        // The null is skipped and does not count.
        Assert.Equal(2, bag.Length);
        bag.Clear();
        bag.Add(Member("3"));
        bag.Dispose();
        // Clear left the bag usable, so it took 3; after Dispose it neither keeps nor releases 4.
        bag.Add(Member("4"));
        bag.Dispose();

        Assert.Equal(["1", "2", "3"], _heard);
        Assert.Equal((0, true), (bag.Length, bag.IsDisposed));

        IDisposable Member(string name) => new Ending(() => _heard.Add(name));
    }

    [Fact]
    public void An_optional_may_hold_null_only_when_asked_to()
    {
        Assert.True(Optional.Of<string?>(null).HasValue);
        Assert.False(Optional.OfNullable<string>(null).HasValue);
        // Get on an empty optional gives the default of the type instead of throwing.
        Assert.Equal(0, Optional.Empty<int>().Get());
    }

    private Action<T> Hear<T>(string name) => value => _heard.Add(name + value);

    private sealed class Ending(Action end) : IDisposable
    {
        public void Dispose() => end();
    }
}
