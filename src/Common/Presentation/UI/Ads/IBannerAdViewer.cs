namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Hears when a banner comes and goes.</summary>
public interface IBannerAdViewer
{
    void OnBannerShown(string placement);

    void OnBannerClosed(string placement);
}
