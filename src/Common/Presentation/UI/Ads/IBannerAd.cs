namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>A narrow ad at the edge of a screen.</summary>
public interface IBannerAd
{
    /// <returns>Disposing it silences the viewer; the ad stays. None once the banner is destroyed.</returns>
    IDisposable? Show(string placement, IBannerAdViewer viewer);

    void Hide();

    void Destroy();
}
