namespace Kestrova.Core.Flow.Generic;

public delegate bool FilterFunction<in T>(T value);

/// <summary>Lets only some values of a source through.</summary>
public class FilterSource<T>(ISource<T> original, FilterFunction<T> filterFunc) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new FilterSubscriber(original, filterFunc, receiver);

    private sealed class FilterSubscriber : SourceSubscriber<T>
    {
        private readonly FilterFunction<T>? _filterFunc;

        public FilterSubscriber(ISource<T> original, FilterFunction<T>? filterFunc, Action<T> receiver) : base(receiver)
        {
            _filterFunc = filterFunc;
            Hold(original.Subscribe(OnData));
        }

        private void OnData(T data)
        {
            if (Receiver is { } receiver && _filterFunc is not null && _filterFunc(data))
                receiver(data);
        }
    }
}

public static class FilterExtention
{
    /// <summary>The values for which the function is true.</summary>
    public static ISource<T> Filter<T>(this ISource<T> source, FilterFunction<T> filterFunc) => new FilterSource<T>(source, filterFunc);
}
