namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>Hears what becomes of one showing of a full-screen ad.</summary>
public interface IVideoAdViewer
{
    void OnVideoShown(string placement);

    void OnVideoError(string placement);

    /// <param name="success">Whether the ad was watched as it should be.</param>
    void OnVideoClosed(string placement, bool success);
}

public interface IInterstitialVideoAdViewer : IVideoAdViewer;

public interface IRewardedVideoAdViewer : IVideoAdViewer;
