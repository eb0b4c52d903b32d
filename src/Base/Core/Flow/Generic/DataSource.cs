namespace Kestrova.Core.Flow.Generic;

/// <summary>A source that keeps its last value and hands it to each new receiver at once.</summary>
public class DataSource<T> : ValueEmitter<T>
{
    private bool _hasData;
    private T _lastData = default!;

    public DataSource()
    {
    }

    public DataSource(T defaultValue) => OnDelivering(defaultValue);

    public override IDisposable Subscribe(Action<T> receiver)
    {
        var subscription = base.Subscribe(receiver);
        if (_hasData)
            receiver?.Invoke(_lastData);

        return subscription;
    }

    /// <summary>Forgets the last value; the receivers stay.</summary>
    public void Clear()
    {
        _hasData = false;
        _lastData = default!;
    }

    public bool HasValue() => _hasData;

    /// <summary>The value delivered last; throws when there is none.</summary>
    public T GetValue() => _hasData ? _lastData : throw new InvalidOperationException("no value");

    public T GetValueOrDefault(T defaultValue) => _hasData ? _lastData : defaultValue;

    protected sealed override void OnDelivering(T data)
    {
        _lastData = data;
        _hasData = true;
    }
}

/// <summary>A source that remembers that a signal was sent and repeats it to each new receiver.</summary>
public class DataSource(bool hasData) : SignalEmitter
{
    private bool _hasData = hasData;

    public DataSource() : this(false)
    {
    }

    public override IDisposable Subscribe(Action receiver)
    {
        var subscription = base.Subscribe(receiver);
        if (_hasData)
            receiver?.Invoke();

        return subscription;
    }

    /// <summary>Forgets that a signal was sent; the receivers stay.</summary>
    public void Clear() => _hasData = false;

    public bool HasValue() => _hasData;

    protected sealed override void OnDelivering() => _hasData = true;
}
