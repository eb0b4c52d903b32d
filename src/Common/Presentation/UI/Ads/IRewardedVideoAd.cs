namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>An ad that the player watches for a reward.</summary>
public interface IRewardedVideoAd
{
    /// <returns>Disposing it silences the viewer; the ad stays.</returns>
    IDisposable Show(IRewardedVideoAdViewer viewer);
}
