/*
 * Builds the fixed frame of the rankings screen, a header with three tabs, and keeps the tabs in
 * fields for binding and selection. It also defines the area below that header, in which each
 * ranking page lays itself out.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeaderboardFragmentScene
{
    private TabButtonView _dailyTab = null!;
    private TabButtonView _monthlyTab = null!;
    private TabButtonView _allTimeTab = null!;

    public static void Register() => SceneRegistry.Register<LeaderboardFragmentScene>(static scene => scene.Build());

    /// <summary>Makes the part of a ranking that the tabs above it leave free.</summary>
    public static SceneObject PageArea(SceneObject page)
    {
        // Nested in the main menu's page area, so the header's height is taken off what the menu
        // leaves free.
        var area = new SceneObject("RankingArea", MainMenuScene.PageArea(page));
        area.Transform.Fill(top: RankingParts.HeaderHeight);
        return area;
    }

    private void Build()
    {
        var tabs = BuildHeader();
        _dailyTab = Kit.TabButton(tabs, StringId.LeaderboardTodayTab);
        _monthlyTab = Kit.TabButton(tabs, StringId.LeaderboardMonthTab);
        _allTimeTab = Kit.TabButton(tabs, StringId.LeaderboardAllTimeTab);
    }
}
