namespace Kestrova.Core.Flow.Generic;

/// <summary>Gives each receiver the first values of a source, then unsubscribes it.</summary>
public class TakeSource<T>(ISource<T> original, long takeCount) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new TakeSubscriber(original, takeCount, receiver);

    private sealed class TakeSubscriber : SourceSubscriber<T>
    {
        private long _takeCount;

        public TakeSubscriber(ISource<T> original, long takeCount, Action<T> receiver) : base(receiver)
        {
            _takeCount = takeCount;
            Hold(original.Subscribe(OnData));
        }

        private void OnData(T data)
        {
            if (Receiver is { } receiver && _takeCount > 0)
            {
                _takeCount--;
                receiver(data);
            }

            if (_takeCount <= 0)
                Dispose();
        }
    }
}

public static class TakeExtention
{
    /// <summary>At most <paramref name="count"/> values for each receiver.</summary>
    public static ISource<T> Take<T>(this ISource<T> source, long count) => new TakeSource<T>(source, count);

    /// <summary>One value for each receiver.</summary>
    public static ISource<T> Once<T>(this ISource<T> source) => source.Take(1);
}
