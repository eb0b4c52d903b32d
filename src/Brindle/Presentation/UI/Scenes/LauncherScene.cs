/*
 * Starts the application when the scene is created and then asks for the launcher dialog on top;
 * the scene itself shows nothing but a background.
 */
using Kestrova.Common.Presentation.UI.Scenes.Core;
using Kestrova.Common.Presentation.UI.Scenes.Dialogs;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core;
using Kestrova.Core.Scenes;

namespace Kestrova.Common.Presentation.UI.Scenes;

/// <summary>The first scene: starts the application, and is the ground of the launcher dialog.</summary>
[SceneAttributes(Endpoint)]
public sealed class LauncherScene : AppSceneController
{
    public const string Endpoint = "Launcher";

    public static void Register() => SceneRegistry.Register<LauncherScene>(static scene => Kit.Background(scene.Object));

    protected override void OnCreateScene()
    {
        // Has to come first, so that the base class and the dialog request find the application
        // initialized.
        KSApplication.Initialize<BrindleApplication>();
        base.OnCreateScene();
        SceneManager.Instance.RequestScene(OpenSceneParams.CreateDialogParams(LauncherDialogScene.Endpoint).Create());
    }
}
