/*
 * Lays out the wait for an ad: a shade and a spinner without any controls, fading in and out
 * together.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Scenes.Dialogs;

public sealed partial class AdDialogScene
{
    public static void Register() => SceneRegistry.Register<AdDialogScene>(static scene =>
    {
        Kit.Shade(scene.Object);
        Kit.Spinner(scene.Object, 128);
        (scene.SceneTransitionIn, scene.SceneTransitionOut) = Kit.FadeTransition(scene.Object);
    });
}
