using System.Numerics;

namespace Kestrova.Common.Presentation.UI.Ads;

/// <summary>A medium rectangle: an ad that takes a place within a screen.</summary>
public interface IMrecAd
{
    /// <param name="position">In pixels of the screen.</param>
    /// <returns>Disposing it silences the viewer; the ad stays.</returns>
    IDisposable Show(string placement, Vector2 position, IMrecAdViewer viewer);

    void Hide();
}
