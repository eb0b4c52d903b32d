namespace Kestrova.Core.Flow.Generic;

public delegate R MapFunction<in T, out R>(T value);

public delegate R MapFunction<out R>();

/// <summary>Converts each value of a source.</summary>
public class MapperSource<T, R>(ISource<T> original, MapFunction<T, R> mapper) : ISource<R>
{
    public virtual IDisposable Subscribe(Action<R> receiver) => new MapperSubscriber(original, mapper, receiver);

    private sealed class MapperSubscriber : SourceSubscriber<R>
    {
        private readonly MapFunction<T, R>? _mapper;

        public MapperSubscriber(ISource<T> original, MapFunction<T, R>? mapper, Action<R> receiver) : base(receiver)
        {
            _mapper = mapper;
            Hold(original.Subscribe(OnData));
        }

        private void OnData(T data)
        {
            if (Receiver is { } receiver && _mapper is not null)
                receiver(_mapper(data));
        }
    }
}

/// <summary>Makes a value at each signal of a source.</summary>
public class MapperSource<R>(ISource original, MapFunction<R> mapper) : ISource<R>
{
    public virtual IDisposable Subscribe(Action<R> receiver) => new MapperSubscriber(original, mapper, receiver);

    private sealed class MapperSubscriber : SourceSubscriber<R>
    {
        private readonly MapFunction<R>? _mapper;

        public MapperSubscriber(ISource original, MapFunction<R>? mapper, Action<R> receiver) : base(receiver)
        {
            _mapper = mapper;
            Hold(original.Subscribe(OnData));
        }

        private void OnData()
        {
            if (Receiver is { } receiver && _mapper is not null)
                receiver(_mapper());
        }
    }
}

public static class MapperExtention
{
    /// <summary>The mapper's result for every value.</summary>
    public static ISource<R> Map<T, R>(this ISource<T> source, MapFunction<T, R> mapper) => new MapperSource<T, R>(source, mapper);

    /// <summary>The mapper's result at every signal.</summary>
    public static ISource<R> Map<R>(this ISource source, MapFunction<R> mapper) => new MapperSource<R>(source, mapper);
}
