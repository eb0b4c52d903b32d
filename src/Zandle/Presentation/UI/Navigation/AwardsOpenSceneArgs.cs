/*
 * Carries the awards page to open: the constructor stores it, and StartPage reads it back under
 * the same key, with AwardsPage.None as default.
 */
using Kestrova.Core;
using Kestrova.Zandle.Presentation.Models;

namespace Kestrova.Zandle.Presentation.UI.Navigation;

/// <summary>The page on which the awards open.</summary>
public sealed class AwardsOpenSceneArgs : Bundle
{
    private const string Key = "";

    public AwardsOpenSceneArgs(AwardsPage startPage) => Set(Key, startPage);

    public static AwardsOpenSceneArgs Default => new(AwardsPage.None);

    public AwardsPage StartPage => Get(Key, AwardsPage.None);
}
