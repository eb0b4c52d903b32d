using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class InventoryFragmentScene
{
    private const float TabsHeight = 96;
    private const float TabsMargin = 120;

    private SceneObject _ground = null!;
    private AbstractButton _btnBack = null!;
    private AbstractButton _btnInfo = null!;
    private TabButtonView _applicationTab = null!;
    private TabButtonView _brindleTab = null!;

    public static void Register() => SceneRegistry.Register<InventoryFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        _ground = Kit.Background(Object);
        var page = Kit.Column(MainMenuScene.PageArea(AddFadingContent()));
        (_btnBack, _btnInfo) = RankingParts.Header(page);
        var tabs = Kit.TabsHeader(page);
        tabs.Transform.Top(TabsHeight, (RankingParts.HeaderHeight - TabsHeight) / 2, TabsMargin, TabsMargin);
        _applicationTab = Kit.TabButton(tabs, StringId.StylesAppTab);
        _brindleTab = Kit.TabButton(tabs, StringId.StylesTilesTab);
    }
}
