using System.Collections;
using Kestrova.Core.Scenes;

namespace Kestrova.Zandle.Presentation.UI.Scenes;

/// <summary>Opens and closes scenes that must not be missed: while others come or go, they wait for their turn.</summary>
internal static class SceneTiming
{
    /// <summary>Calls the action as soon as the scene that it opens may open.</summary>
    public static void OpenWhenPossible(this SceneController scene, OpenSceneParams request, Action open)
    {
        scene.StartRoutine(Wait());

        IEnumerator Wait()
        {
            while (!scene.Manager.CanOpenScene(request))
                yield return null;
            open();
        }
    }

    public static void CloseWhenPossible(this SceneController scene)
    {
        scene.StartRoutine(Wait());

        IEnumerator Wait()
        {
            while (!scene.Manager.CanCloseScene(scene))
                yield return null;
            scene.CloseScene();
        }
    }
}
