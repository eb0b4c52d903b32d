using System.Numerics;

namespace Kestrova.Platform.Ads;

public enum AdFormat
{
    Interstitial,
    Rewarded,
    Banner,
    Mrec,
}

/// <summary>Shows the ads of one device.</summary>
public interface IAdDevice
{
    event Action<AdFormat>? Shown;

    event Action<AdFormat>? ShowFailed;

    /// <summary>Tells whether the ad was watched to its end.</summary>
    event Action<AdFormat, bool>? Closed;

    IReadOnlyList<string> Networks { get; }

    /// <summary>Completes once ads can be asked for.</summary>
    Task Initialize(string appKey);

    /// <summary>Whether an ad is loaded.</summary>
    bool CanShow(AdFormat format, string placement);

    /// <param name="position">Where a medium rectangle goes, in pixels.</param>
    /// <returns>Whether the ad is on its way.</returns>
    bool Show(AdFormat format, string placement, Vector2 position = default);

    void Hide(AdFormat format);
}
