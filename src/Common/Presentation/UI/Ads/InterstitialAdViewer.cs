/*
 * Turns the events of an interstitial into analytics and a final callback. Opening and closing
 * each send the usual report first, then the custom events that have a name for that moment.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Reports an ad, and hands on how it ended.</summary>
public sealed class InterstitialAdViewer : IInterstitialVideoAdViewer
{
    private readonly ILogInterstitialAdOpenFunction _logInterAdOpenFunction;
    private readonly ILogInterstitialAdCloseFunction _logInterAdCloseFunction;
    private readonly ILogCustomAdEventFunction _logCustomAdEventFunction;
    private readonly Action<bool>? _resultCallback;
    private readonly List<CustomAdEvent> _customAdEvents;

    /// <param name="customAdEvents">Events that are sent besides the usual ones.</param>
    public InterstitialAdViewer(Action<bool>? resultCallback, List<CustomAdEvent>? customAdEvents = null)
    {
        // Needs a running application: without an instance the constructor fails here.
        var functions = ICommonApplication.Impl.Instance!.GetFunctionsFactory();
        _logInterAdOpenFunction = functions.CreateLogInterAdOpenFunction();
        _logInterAdCloseFunction = functions.CreateLogInterAdCloseFunction();
        _logCustomAdEventFunction = functions.CreateLogCustomAdEventFunction();
        (_resultCallback, _customAdEvents) = (resultCallback, customAdEvents ?? []);
    }

    public void OnVideoShown(string placement)
    {
        _logInterAdOpenFunction.Execute(placement);
        LogCustomEvents(static custom => custom.OnAdOpenEvent);
    }

    /// <summary>
    /// Nothing to do here: VideoAdShow follows an error with OnVideoClosed and false, so the
    /// callback still hears of the failure.
    /// </summary>
    public void OnVideoError(string placement)
    {
    }

    public void OnVideoClosed(string placement, bool success)
    {
        _logInterAdCloseFunction.Execute(placement);
        LogCustomEvents(static custom => custom.OnAdCloseEvent);
        // Comes last, so the reports are already out when the callback moves the game on.
        _resultCallback?.Invoke(success);
    }

    /// <summary>
    /// The selector picks which name of an event applies, so one loop serves both opening and
    /// closing. An event whose name is null or empty is skipped for that moment.
    /// </summary>
    private void LogCustomEvents(Func<CustomAdEvent, string?> name)
    {
        foreach (var custom in _customAdEvents)
        {
            if (name(custom) is { Length: > 0 } eventName)
                _logCustomAdEventFunction.Execute(eventName, custom.IsCumulative);
        }
    }
}
