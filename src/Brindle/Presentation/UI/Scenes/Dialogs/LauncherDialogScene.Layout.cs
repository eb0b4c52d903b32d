/*
 * Builds the launcher from a background, the launcher view and a progress bar. It sets no
 * transitions of its own.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes.Dialogs;

public sealed partial class LauncherDialogScene
{
    private LauncherProgressBarView _progressBar = null!;

    public static void Register() => SceneRegistry.Register<LauncherDialogScene>(static scene => scene.Build());

    private void Build()
    {
        Kit.Background(Object);
        LauncherDialogView.Build(Object);
        _progressBar = LauncherProgressBarView.Build(Object);
        // Moves the bar 208 below its anchor point, after it has been built.
        _progressBar.Transform.AnchoredPosition = new(0, -208);
    }
}
