namespace Kestrova.Core.Flow.Generic;

/// <summary>Shares one upstream subscription among many receivers and repeats the last value to new ones.</summary>
public class PublishSource<T>(ISource<T> original) : ISource<T>, IDisposable
{
    private readonly DataSource<object?> _publisher = new();
    private IDisposable? _upstream;
    private bool _disposed;

    /// <summary>Subscribes the receiver; a disposed source gives no handle (null).</summary>
    public virtual IDisposable Subscribe(Action<T> receiver)
    {
        if (_disposed)
            return null!;

        _upstream ??= original.Subscribe(OnUpstreamMessage);
        return _publisher.Map(message => (T)message!).Subscribe(receiver);
    }

    public virtual void Dispose()
    {
        GC.SuppressFinalize(this);
        if (_upstream is null || _disposed)
            return;

        _upstream.Dispose();
        _upstream = null;
        _disposed = true;
    }

    private void OnUpstreamMessage(T message) => _publisher.Accept(message);
}

public static class PublishExtention
{
    public static PublishSource<T> Publish<T>(this ISource<T> source) => new(source);
}
