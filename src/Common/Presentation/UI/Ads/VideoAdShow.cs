using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Flow;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>One showing of a full-screen ad, from the wish for it to its end. The game pauses while the ad covers it.</summary>
internal sealed class VideoAdShow : IDisposable
{
    private readonly CompositeDisposable _upstream = new();
    private readonly AdType _adType;
    private readonly IAdsModel _adsModel;
    private readonly string _placement;
    private IVideoAdViewer? _callback;
    private bool _hasPaused;

    public VideoAdShow(AdType adType, IAdsModel adsModel, string placement, IVideoAdViewer callback)
    {
        (_adType, _adsModel, _placement, _callback) = (adType, adsModel, placement, callback);
        var isRewarded = adType == AdType.Rewarded;
        _upstream.Add((isRewarded ? adsModel.OnRewardedVideoAdShowFail() : adsModel.OnInterstitialVideoAdShowFail()).Subscribe(OnFailed));
        _upstream.Add((isRewarded ? adsModel.OnRewardedVideoClosed() : adsModel.OnInterstitialVideoClosed()).Subscribe(OnClosed));
        _upstream.Add((isRewarded ? adsModel.OnRewardedVideoShown() : adsModel.OnInterstitialVideoShown()).Subscribe(OnShown));
    }

    public VideoAdShow Start()
    {
        if (!_adsModel.IsAdAvailable(_adType, _placement) || !Open())
            OnFailed();
        return this;
    }

    /// <summary>Silences the viewer. The ad stays, and with it the pause of the game.</summary>
    public void Dispose() => _callback = null;

    private bool Open() => _adType == AdType.Rewarded ? _adsModel.OpenRewardedAd(_placement) : _adsModel.OpenInterstitialAd(_placement);

    private void OnFailed()
    {
        var callback = _callback;
        End();
        callback?.OnVideoError(_placement);
        callback?.OnVideoClosed(_placement, false);
    }

    private void OnShown()
    {
        _hasPaused = true;
        PausedGame.Begin();
        _callback?.OnVideoShown(_placement);
    }

    private void OnClosed(bool success)
    {
        if (success)
            StoreCloseTime((float)Clock.RealTime);
        var callback = _callback;
        End();
        callback?.OnVideoClosed(_placement, success);
    }

    private void End()
    {
        Dispose();
        _upstream.Dispose();
        if (_hasPaused)
            PausedGame.End(); // an ad that did not come must not wake the game under another one
    }

    private void StoreCloseTime(float time)
    {
        if (_adType == AdType.Rewarded)
            _adsModel.SetRewardedCloseTime(time);
        else
            _adsModel.SetInterstitialCloseTime(time);
    }
}
