namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>An ad between two things that the player does.</summary>
public interface IInterstitialVideoAd
{
    /// <returns>Disposing it silences the viewer; the ad stays.</returns>
    IDisposable Show(IInterstitialVideoAdViewer viewer);
}
