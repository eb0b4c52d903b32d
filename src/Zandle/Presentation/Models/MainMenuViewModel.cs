using Kestrova.Core;

namespace Kestrova.Zandle.Presentation.Models;

/// <summary>How to open the main menu.</summary>
/// <param name="openSceneArgs">What the page itself is opened with.</param>
public sealed class MainMenuViewModel(MainMenuPage page, Bundle? openSceneArgs = null)
{
    public MainMenuPage Page { get; } = page;

    public Bundle? OpenSceneArgs { get; } = openSceneArgs;

    public string AdPlacement { get; set; } = string.Empty;

    /// <summary>Whether an ad may come first.</summary>
    public bool ShowInterstitialAd { get; set; }

    public bool AppStart { get; set; }
}
