namespace Kestrova.Core.Flow.Generic;

/// <summary>Makes one value out of the values that arrived at the same place in every input.</summary>
public delegate T ZipFuction<out T>(object[] values);

/// <summary>Pairs the inputs' values by order of arrival: all the first ones, then all the second ones.</summary>
public class ZipSource<T>(ZipFuction<T> filterFunc, params ISource<object>[] sources) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new ZipSubscriber(filterFunc, sources, receiver);

    private sealed class ZipSubscriber : SourceSubscriber<T>
    {
        private readonly ZipFuction<T> _filterFunc;
        private readonly Queue<object>[] _receivedData;

        public ZipSubscriber(ZipFuction<T> filterFunc, ISource<object>[] sources, Action<T> receiver) : base(receiver)
        {
            _filterFunc = filterFunc;
            _receivedData = [.. sources.Select(_ => new Queue<object>())];
            Hold(new CompositeDisposable([.. sources.Select((source, position) => source.Subscribe(data => OnData(position, data)))]));
        }

        private void OnData(int position, object data)
        {
            if (Receiver is not { } receiver)
            {
                Dispose();
                return;
            }

            _receivedData[position].Enqueue(data);
            if (Array.TrueForAll(_receivedData, queue => queue.Count > 0))
                receiver(_filterFunc([.. _receivedData.Select(queue => queue.Dequeue())]));
        }
    }
}
