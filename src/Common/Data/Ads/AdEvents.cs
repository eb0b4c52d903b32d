using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using Kestrova.Engine.Tasks;
using Kestrova.Platform.Ads;

namespace Kestrova.Common.Data.Ads;

/// <summary>What becomes of the ads of one kind, told on the main thread whichever thread the device speaks on.</summary>
internal sealed class AdEvents(IAdDevice device, AdFormat format)
{
    public EventsSource Shown { get; } = new();

    public EventsSource ShowFailed { get; } = new();

    /// <summary>Tells whether the ad was watched to its end.</summary>
    public EventsSource<bool> Closed { get; } = new();

    public void Connect()
    {
        device.Shown += OnShown;
        device.ShowFailed += OnShowFailed;
        device.Closed += OnClosed;
    }

    public void Disconnect()
    {
        device.Shown -= OnShown;
        device.ShowFailed -= OnShowFailed;
        device.Closed -= OnClosed;
    }

    /// <summary>Nobody waits for it: a fault is logged and goes no further.</summary>
    public static async Task OnMainThread(Action action)
    {
        try
        {
            await MainThreadDispatcher.SwitchToMainThread();
            action();
        }
        catch (Exception exception)
        {
            Log.Error(exception);
        }
    }

    private void OnShown(AdFormat shown) => Tell(shown, Shown.Accept);

    private void OnShowFailed(AdFormat failed) => Tell(failed, ShowFailed.Accept);

    private void OnClosed(AdFormat closed, bool finished) => Tell(closed, () => Closed.Accept(finished));

    private void Tell(AdFormat about, Action news)
    {
        if (about == format)
            OnMainThread(news).Forget();
    }
}
