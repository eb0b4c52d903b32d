/*
 * Translates between inventory pages and scene endpoints, in both directions and without state. A
 * new page needs an arm in both switches, or it will be lost on the way there or back.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>The scenes of the styles.</summary>
public static class InventoryPageNavigationMapper
{
    /// <summary>
    /// A page without an arm, such as None, gives an empty text instead of an exception.
    /// </summary>
    public static string ToEndpoint(InventoryPage page) => page switch
    {
        InventoryPage.Application => InventoryPageFragmentScene.ApplicationPageEndpoint,
        InventoryPage.Brindle => InventoryPageFragmentScene.BrindlePageEndpoint,
        _ => string.Empty,
    };

    /// <summary>
    /// An unknown endpoint gives None, so callers can tell it from a real page.
    /// </summary>
    public static InventoryPage ToInventoryPage(string page) => page switch
    {
        InventoryPageFragmentScene.ApplicationPageEndpoint => InventoryPage.Application,
        InventoryPageFragmentScene.BrindlePageEndpoint => InventoryPage.Brindle,
        _ => InventoryPage.None,
    };
}
