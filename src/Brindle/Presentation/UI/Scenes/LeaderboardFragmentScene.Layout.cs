using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class LeaderboardFragmentScene
{
    private const float HeaderHeight = 144;
    private const float RoundButtonSize = 96;
    private const float TabsMargin = RoundButtonSize + 24;

    private SceneObject _ground = null!;
    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private TabButtonView _dailyTab = null!;
    private TabButtonView _monthlyTab = null!;
    private TabButtonView _allTimeTab = null!;

    public static void Register() => SceneRegistry.Register<LeaderboardFragmentScene>(static scene => scene.Build());

    /// <summary>Makes the part of a ranking that the tabs above it leave free.</summary>
    public static SceneObject PageArea(SceneObject page)
    {
        var area = new SceneObject("RankingArea", MainMenuScene.PageArea(page));
        area.Transform.Fill(top: HeaderHeight);
        return area;
    }

    private void Build()
    {
        _ground = Kit.Background(Object);
        var header = new SceneObject("Header", Kit.Column(MainMenuScene.PageArea(AddFadingContent())));
        header.Transform.Top(HeaderHeight);
        _btnBack = CornerButton(header, Icons.Back, 0);
        _btnInfo = CornerButton(header, Icons.Info, 1);

        var tabs = Kit.TabsHeader(header);
        tabs.Transform.Fill(TabsMargin, 24, TabsMargin, 24);
        _dailyTab = Kit.TabButton(tabs, StringId.LeaderboardTodayTab);
        _monthlyTab = Kit.TabButton(tabs, StringId.LeaderboardMonthTab);
        _allTimeTab = Kit.TabButton(tabs, StringId.LeaderboardAllTimeTab);
    }

    private static AbstractButton CornerButton(SceneObject header, string icon, float side)
    {
        var button = Kit.RoundButton(header, icon, RoundButtonSize);
        button.Transform.Place(new(side, 0.5f), RoundButtonSize, RoundButtonSize);
        return button;
    }
}
