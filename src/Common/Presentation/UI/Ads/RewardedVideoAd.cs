/*
 * Starts a new VideoAdShow of the rewarded kind for a fixed placement at each call.
 */
using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <inheritdoc cref="IRewardedVideoAd"/>
public sealed class RewardedVideoAd(string placement) : IRewardedVideoAd
{
    /// <summary>
    /// Throws with this text when no application instance exists yet.
    /// </summary>
    private readonly IAdsModel _adsModel = RunningAds.CreateModel("Your app class must implement the ICommonApplication interface");

    public IDisposable Show(IRewardedVideoAdViewer viewer) =>
        new VideoAdShow(AdType.Rewarded, _adsModel, placement, viewer).Start();
}
