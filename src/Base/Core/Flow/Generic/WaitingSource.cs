namespace Kestrova.Core.Flow.Generic;

/// <summary>A source whose last value waits where nobody received it, for the first who comes. Nobody else gets it then.</summary>
public class WaitingSource<T> : ValueEmitter<T>
{
    private readonly BehaviorProperty<Optional<T>> _waiting = new(Optional.Empty<T>());

    /// <summary>Tells of what waits without taking it.</summary>
    public IProperty<Optional<T>> Waiting => _waiting;

    public override IDisposable Subscribe(Action<T> receiver)
    {
        var subscription = base.Subscribe(receiver);
        if (_waiting.Get() is { HasValue: true } waiting)
        {
            _waiting.Set(Optional.Empty<T>());
            receiver(waiting.Get());
        }

        return subscription;
    }

    protected sealed override void OnDelivering(T data)
    {
        if (!HasReceivers)
            _waiting.Set(Optional.Of(data));
    }
}
