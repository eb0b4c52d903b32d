/*
 * Translates between ranking pages and scene endpoints, in both directions and without state. The
 * General page pairs with the endpoint named Overview. A new page needs an arm in both switches.
 */
using Kestrova.Common.Presentation.Models.Navigation;
using Kestrova.Common.Presentation.UI.Scenes;

namespace Kestrova.Common.Presentation.UI.Navigation;

/// <summary>The scenes of the rankings.</summary>
public static class LeaderboardPageNavigationMapper
{
    public static string ToEndpoint(LeaderboardPage page) => page switch
    {
        LeaderboardPage.Daily => LeaderboardPageFragmentScene.LeaderboardPageDailyEndpoint,
        LeaderboardPage.Monthly => LeaderboardPageFragmentScene.LeaderboardPageMonthlyEndpoint,
        LeaderboardPage.General => LeaderboardPageFragmentScene.LeaderboardPageOverviewEndpoint,
        _ => string.Empty,
    };

    /// <summary>
    /// Daily has no arm of its own: its endpoint reaches the default, as does an unknown or empty
    /// one. A caller therefore gets a usable page, but cannot tell an unknown endpoint from the
    /// daily one.
    /// </summary>
    public static LeaderboardPage ToLeaderboardPage(string endpoint) => endpoint switch
    {
        LeaderboardPageFragmentScene.LeaderboardPageMonthlyEndpoint => LeaderboardPage.Monthly,
        LeaderboardPageFragmentScene.LeaderboardPageOverviewEndpoint => LeaderboardPage.General,
        _ => LeaderboardPage.Daily,
    };
}
