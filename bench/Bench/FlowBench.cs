/*
 * Times the delivery of one value or signal to ten subscribers through three kinds of source.
 * Subscribe makes the receivers before measuring starts, so their delegates are not counted, and
 * each receiver changes the shared _sum to have some work to do.
 */
using BenchmarkDotNet.Attributes;
using Kestrova.Core.Flow.Generic;

/// <summary>One value on its way to ten receivers. Nothing here may allocate: a game sends thousands.</summary>
[MemoryDiagnoser]
public class FlowBench
{
    private readonly EventsSource<int> _events = new();
    private readonly BehaviorProperty<int> _property = new(0);
    private readonly EventsSource _signals = new();
    private int _sum;

    [GlobalSetup]
    public void Subscribe()
    {
        for (var receiver = 0; receiver < 10; receiver++)
        {
            _events.Subscribe(value => _sum += value);
            _property.Subscribe(value => _sum += value);
            _signals.Subscribe(() => _sum++);
        }
    }

    [Benchmark]
    public void Event() => _events.Accept(1);

    [Benchmark]
    public void Property() => _property.Set(1);

    [Benchmark]
    public void Signal() => _signals.Accept();
}
