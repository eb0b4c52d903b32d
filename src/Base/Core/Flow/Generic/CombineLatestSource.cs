namespace Kestrova.Core.Flow.Generic;

/// <summary>Makes one value out of the latest value of every input, in input order.</summary>
public delegate T CombineFuction<out T>(object[] values);

/// <summary>Once every input has delivered, combines the latest values whenever one of them changes.</summary>
public class CombineLatestSource<T>(CombineFuction<T> combineFunc, params ISource<object>[] sources) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new CombineLatestSubscriber(combineFunc, sources, receiver);

    private sealed class CombineLatestSubscriber : SourceSubscriber<T>
    {
        private readonly CombineFuction<T> _combineFunc;
        private readonly object[] _receivedData;
        private readonly bool[] _confirmedData;

        public CombineLatestSubscriber(CombineFuction<T> combineFunc, ISource<object>[] sources, Action<T> receiver) : base(receiver)
        {
            _combineFunc = combineFunc;
            _receivedData = new object[sources.Length];
            _confirmedData = new bool[sources.Length];
            Hold(new CompositeDisposable([.. sources.Select((source, position) => source.Subscribe(data => OnData(position, data)))]));
        }

        private void OnData(int position, object data)
        {
            if (Receiver is not { } receiver)
            {
                Dispose();
                return;
            }

            _confirmedData[position] = true;
            _receivedData[position] = data;
            if (Array.TrueForAll(_confirmedData, isConfirmed => isConfirmed))
                receiver(_combineFunc([.. _receivedData]));
        }
    }
}
