/*
 * Limits how often a source's values reach a receiver. A subscription has its own subscriber with
 * its own window, so receivers do not delay each other. The first value opens the window, later
 * ones overwrite the pending value, and RunWindows delivers what is pending at the end of each
 * period until a quiet one lets it stop.
 */
using Kestrova.Engine;

namespace Kestrova.Core.Flow.Generic;

/// <summary>Thins out bursts: delivers the latest value at most once a period.</summary>
public class DebounceSource<T>(ISource<T> original, int period, bool emitAsap) : ISource<T>
{
    public virtual IDisposable Subscribe(Action<T> receiver) => new DebounceSubscriber(original, period, emitAsap, receiver);

    private sealed class DebounceSubscriber : SourceSubscriber<T>
    {
        private readonly int _period;
        private readonly bool _emitAsap;
        private T _lastData = default!;
        private bool _hasData;
        private bool _isWindowOpen;

        public DebounceSubscriber(ISource<T> original, int period, bool emitAsap, Action<T> receiver) : base(receiver)
        {
            _period = period;
            _emitAsap = emitAsap;
            // Comes after the fields are set, because a source that delivers during Subscribe
            // calls OnData at once.
            Hold(original.Subscribe(OnData));
        }

        private void OnData(T data)
        {
            if (Receiver is null)
                return;

            _lastData = data;
            _hasData = true;
            if (_isWindowOpen)
                return;

            _isWindowOpen = true;
            try
            {
                if (_emitAsap)
                    DeliverPending();
            }
            finally
            {
                // In the finally block so that a receiver that throws cannot leave the window open
                // for good, which would hold back all later values.
                RunWindows().Forget();
            }
        }

        private async Task RunWindows()
        {
            try
            {
                bool isBusy;
                do
                {
                    // The period is in milliseconds and the delay in seconds: 250 becomes 0.25.
                    // Dividing by 1000 as an integer would give 0.
                    await Clock.Delay(_period / 1000.0);
                    var delivered = DeliverPending();
                    // Goes on when the receiver caused a new value, or when a delivery has to be
                    // followed by a full period before the next immediate one. Without _emitAsap
                    // the next value waits a period anyway.
                    isBusy = _hasData || (delivered && _emitAsap);
                }
                while (isBusy);
            }
            finally
            {
                _isWindowOpen = false;
            }
        }

        private bool DeliverPending()
        {
            if (!_hasData)
                return false;

            // Taken first: a value that the receiver itself causes waits for the next window.
            var data = _lastData;
            _lastData = default!;
            _hasData = false;
            Receiver?.Invoke(data);
            // Read again, since the subscription may have ended during the call.
            return Receiver is not null;
        }
    }
}

public static class DebounceSourceExtention
{
    /// <summary>The latest value at most once per <paramref name="period"/> milliseconds; the first one at once when <paramref name="emitAsap"/> is set.</summary>
    public static ISource<T> Debounce<T>(this ISource<T> source, int period, bool emitAsap) => new DebounceSource<T>(source, period, emitAsap);
}
