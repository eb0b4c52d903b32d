using Kestrova.Common.Domain.Entities;
using Kestrova.Common.Domain.Interactors;
using Kestrova.Core.Flow;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>One showing of an ad that shares the screen with the game.</summary>
internal sealed class PlacedAdShow : IDisposable
{
    private readonly CompositeDisposable _upstream = new();

    public PlacedAdShow(ISource shown, ISource closed, Action onShown, Action onClosed)
    {
        _upstream.Add(shown.Subscribe(onShown));
        _upstream.Add(closed.Subscribe(() =>
        {
            onClosed();
            Dispose();
        }));
    }

    /// <summary>Opens the ad unless the player is to see none of its kind.</summary>
    public PlacedAdShow Start(IAdsModel adsModel, AdType adType, Func<bool> open)
    {
        if (adsModel.IsAdRemoved(adType) || !adsModel.IsAdsEnabled())
            Log.Info($"{adType.ToString().ToLowerInvariant()} ads removed!");
        else
            open();
        return this;
    }

    public void Dispose() => _upstream.Dispose();
}
