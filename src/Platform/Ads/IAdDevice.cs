using System.Numerics;

namespace Kestrova.Platform.Ads;

/// <summary>Shows the ads of one device. Its events may come on any thread.</summary>
public interface IAdDevice
{
    event Action<AdFormat>? Shown;

    event Action<AdFormat>? ShowFailed;

    /// <summary>The player has left a full-screen ad; tells whether it was watched to its end.</summary>
    event Action<AdFormat, bool>? Closed;

    /// <summary>Raised once for each ad that the player gets to see.</summary>
    event Action<AdImpression>? Seen;

    /// <summary>The strip along the window's lower edge that banners take up, in reference units.</summary>
    float BannerHeight { get; }

    /// <summary>Completes once ads of those kinds can be asked for, and tells what went wrong meanwhile.</summary>
    Task<IReadOnlyList<string>> Initialize(string appKey, IReadOnlyCollection<AdFormat> formats);

    /// <summary>Lets it tell in the log what it does.</summary>
    void SetLogging(bool enabled);

    /// <summary>Ads that are shown for a test earn nothing.</summary>
    void SetTesting(bool enabled);

    /// <summary>Shows no ads of that network. Call it before the start.</summary>
    void DisableNetwork(string networkId);

    /// <summary>Tells something about the player by which ads may be chosen: a text or a number.</summary>
    void SetFilter(string key, object value);

    /// <summary>Tells something that the networks pass on to one another.</summary>
    void SetExtraData(string key, string value);

    /// <summary>Whether an ad is loaded.</summary>
    bool CanShow(AdFormat format, string placement);

    /// <param name="position">The upper left corner of a medium rectangle, in pixels.</param>
    /// <returns>Whether the ad is on its way.</returns>
    bool Show(AdFormat format, string placement, Vector2 position = default);

    /// <summary>Takes an ad off the screen that shares it with the game, or calls off a full-screen ad that has not appeared yet.</summary>
    void Hide(AdFormat format);
}
