using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Makes scenes known to the engine under the names that their controllers carry.</summary>
public static class SceneRegistry
{
    /// <summary>
    /// Registers a controller's scene. Each time it opens, a root object with a canvas and the controller is made,
    /// and the given function builds what the scene looks like below it. Nothing lives before that is done.
    /// </summary>
    public static void Register<TController>(Action<TController> build) where TController : SceneController, new() =>
        Register(SceneManager.GetSceneAttributes<TController>().SceneName, build);

    /// <summary>Registers one of several scenes that share a controller.</summary>
    public static void Register<TController>(string name, Action<TController> build) where TController : SceneController, new() =>
        SceneLoader.Register(name, scene =>
        {
            var root = new SceneObject(name, scene);
            var canvas = root.Add<Canvas>();
            build(root.Add<TController>(controller => controller.SceneRenderer = canvas));
        });
}
