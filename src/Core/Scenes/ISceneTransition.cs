using Kestrova.Core.Animations;

namespace Kestrova.Core.Scenes;

/// <summary>A scene controller that animates its arrival and its departure.</summary>
public interface ISceneTransition
{
    TransitionOperation SceneIn(string fromScene);

    TransitionOperation SceneOut(string toScene);
}
