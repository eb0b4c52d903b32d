namespace Kestrova.Core.Flow.Generic;

/// <summary>Runs an action with each value before the receiver gets it.</summary>
public class DoOnNextSource<T>(ISource<T> original, Action<T> onNextAction) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new DoOnNextSubscriber(original, onNextAction, receiver);

    private sealed class DoOnNextSubscriber : SourceSubscriber<T>
    {
        private readonly Action<T>? _onNextAction;

        public DoOnNextSubscriber(ISource<T> original, Action<T>? onNextAction, Action<T> receiver) : base(receiver)
        {
            _onNextAction = onNextAction;
            Hold(original.Subscribe(OnData));
        }

        private void OnData(T data)
        {
            if (Receiver is null || _onNextAction is null)
                return;

            _onNextAction(data);
            // The action may have disposed this subscriber.
            Receiver?.Invoke(data);
        }
    }
}

public static class DoOnNextExtention
{
    /// <summary>The same values, each passed to the action first.</summary>
    public static ISource<T> DoOnNext<T>(this ISource<T> source, Action<T> doOnNext) => new DoOnNextSource<T>(source, doOnNext);
}
