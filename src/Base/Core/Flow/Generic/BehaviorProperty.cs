namespace Kestrova.Core.Flow.Generic;

/// <summary>A property that hands its current value to each new receiver at once.</summary>
/// <remarks>A value set from inside a receiver becomes current once all receivers have had the one before.</remarks>
public class BehaviorProperty<T>(T value) : DynamicProperty<T>
{
    private readonly DataSource<T> _source = new(value);

    public override T Get() => _source.GetValue();

    public override void Set(T value) => _source.Accept(value);

    public override IDisposable Subscribe(Action<T> receiver) => _source.Subscribe(receiver);
}
