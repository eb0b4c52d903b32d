namespace Kestrova.Core.Flow.Generic;

/// <summary>A property that tells its receivers only about later changes.</summary>
public class PublisherProperty<T>(T value) : IMutableProperty<T>
{
    private readonly EventsSource<T> _emitter = new();
    private T _value = value;

    public virtual void Set(T value)
    {
        _value = value;
        _emitter.Accept(value);
    }

    public virtual T Get() => _value;

    public virtual IDisposable Subscribe(Action<T> receiver) => _emitter.Subscribe(receiver);
}
