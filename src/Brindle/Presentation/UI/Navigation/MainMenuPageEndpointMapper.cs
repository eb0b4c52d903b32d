/*
 * Translates between main menu pages and scene endpoints through one table that serves both
 * directions, so a new page needs a single entry.
 */
using Kestrova.Common.Presentation.Models.Navigation;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>The scenes of the main menu's pages.</summary>
public static class MainMenuPageEndpointMapper
{
    /// <summary>
    /// Endpoints must stay distinct, since the way back searches by value and takes a match without
    /// checking for others.
    /// </summary>
    private static readonly Dictionary<MainMenuPage, string> s_endpoints = new()
    {
        [MainMenuPage.Home] = "HomeFragment",
        [MainMenuPage.Lobby] = "LobbyFragment",
        [MainMenuPage.Shop] = "ShopFragment",
        [MainMenuPage.Profile] = "MyProfileFragment",
        [MainMenuPage.Inventory] = "InventoryFragment",
        [MainMenuPage.League] = "LeagueFragment",
        [MainMenuPage.Tourney] = "LeagueTourneyFragment",
        [MainMenuPage.Achievements] = "AchievementsFragment",
        [MainMenuPage.Leaderboard] = "LeaderboardFragment",
    };

    /// <summary>
    /// A page missing from the table gives an empty text.
    /// </summary>
    public static string ToEndpoint(MainMenuPage page) => s_endpoints.GetValueOrDefault(page, string.Empty);

    /// <summary>
    /// For example, "ShopFragment" gives Shop. Without a match FirstOrDefault returns an empty
    /// pair, whose key is the enum's zero value, so an unknown endpoint does not throw.
    /// </summary>
    public static MainMenuPage ToMainMenuPage(string endpoint) => s_endpoints.FirstOrDefault(item => item.Value == endpoint).Key;
}
