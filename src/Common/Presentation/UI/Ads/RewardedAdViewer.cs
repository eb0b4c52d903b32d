/*
 * Turns the events of a rewarded ad into analytics and a final callback that says whether the
 * reward was earned.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Reports an ad, and hands on whether its reward was earned.</summary>
public sealed class RewardedAdViewer : IRewardedVideoAdViewer
{
    private readonly ILogRewardedAdCloseFunction _logRewardedAdCloseFunction;
    private readonly ILogRewardedAdOpenFunction _logRewardedAdOpenFunction;
    private readonly Action<bool>? _resultCallback;

    public RewardedAdViewer(Action<bool>? resultCallback)
    {
        var functions = ICommonApplication.Impl.Instance!.GetFunctionsFactory();
        _logRewardedAdCloseFunction = functions.CreateLogRewardedAdCloseFunction();
        _logRewardedAdOpenFunction = functions.CreateLogRewardedAdOpenFunction();
        _resultCallback = resultCallback;
    }

    public void OnVideoShown(string placement) => _logRewardedAdOpenFunction.Execute(placement);

    /// <summary>
    /// VideoAdShow follows an error with OnVideoClosed and false, so the callback learns of the
    /// failure there.
    /// </summary>
    public void OnVideoError(string placement)
    {
    }

    public void OnVideoClosed(string placement, bool success)
    {
        _logRewardedAdCloseFunction.Execute(placement, success);
        // False covers both an ad that failed to open and one that closed without success, so a
        // reward may be given only on true.
        _resultCallback?.Invoke(success);
    }
}
