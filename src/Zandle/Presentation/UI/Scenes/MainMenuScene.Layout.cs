/*
 * Builds the main menu's ground and its bar with three tabs. When the launcher is still in the
 * scene hierarchy, the game's name is drawn on the ground again and the bar rises into place, so
 * the start runs on into the menu without a break.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Localizations;
using Kestrova.Core.Scenes;
using Kestrova.Engine;
using Kestrova.Zandle.Presentation.UI.Views;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

public sealed partial class MainMenuScene
{
    private bool _followsLauncher;
    private SceneObject _ground = null!;
    private MenuTabButton _btnDailyChallenge = null!;
    private MenuTabButton _btnHome = null!;
    private MenuTabButton _btnShop = null!;

    public static void Register() => SceneRegistry.Register<MainMenuScene>(static scene => scene.Build());

    /// <remarks>The pages are drawn below the bar and bring their own ground; only the first of them is waited for on this one.</remarks>
    private void Build()
    {
        // Looked up once while building, since the launcher may be gone later; IsAfterStart reads
        // the stored answer.
        _followsLauncher = Manager.FindNodeInHierarchy(static node => node.Endpoint == LauncherScene.Endpoint) is not null;
        _ground = Kit.Background(Object);
        var tabs = Kit.TabBar(Object);
        if (_followsLauncher)
        {
            // The name stands on the ground, so it vanishes with it when NavigateTo hides the
            // ground behind an opened page.
            Wordmark.Build(_ground);
            Object.Add<Arrival>().Rise(tabs.Parent!, 0);
        }

        _btnDailyChallenge = Kit.MenuTab(tabs, Icons.Calendar, StringId.MenuDailyChallenges);
        _btnHome = Kit.MenuTab(tabs, Icons.Home, StringId.MenuHome);
        _btnShop = Kit.MenuTab(tabs, Icons.Lightbulb, StringId.HintsTitle);
    }
}
