/*
 * Adds the application and tiles tabs to the row that BuildHeader returns; the scene uses these
 * two fields to bind clicks and mark the selected tab.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

public sealed partial class InventoryFragmentScene
{
    private TabButtonView _applicationTab = null!;
    private TabButtonView _brindleTab = null!;

    public static void Register() => SceneRegistry.Register<InventoryFragmentScene>(static scene => scene.Build());

    private void Build()
    {
        var tabs = BuildHeader();
        _applicationTab = Kit.TabButton(tabs, StringId.StylesAppTab);
        _brindleTab = Kit.TabButton(tabs, StringId.StylesTilesTab);
    }
}
