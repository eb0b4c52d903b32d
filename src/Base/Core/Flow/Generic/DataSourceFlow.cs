namespace Kestrova.Core.Flow.Generic;

/// <summary>A source made from a function that gets a sink for each receiver.</summary>
public class DataSourceFlow<T>(Action<Action<T>> emitter) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new CreateObserver(emitter, receiver);

    private sealed class CreateObserver : IDisposable
    {
        private Action<T>? _receiver;

        public CreateObserver(Action<Action<T>>? emitter, Action<T> receiver)
        {
            _receiver = receiver;
            emitter?.Invoke(OnData);
        }

        public void Dispose() => _receiver = null;

        private void OnData(T data) => _receiver?.Invoke(data);
    }
}
