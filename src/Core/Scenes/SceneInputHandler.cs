using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Tells the open scenes when the back key is pressed.</summary>
public sealed class SceneInputHandler : Component
{
    private static SceneInputHandler? s_instance;

    public static SceneInputHandler Instance => PersistentComponent.Get(ref s_instance, "SceneInputHandler");

    public event Action? OnBackButtonPressed;

    public void NotifyBackButtonPressed() => OnBackButtonPressed?.Invoke();

    protected override void OnUpdate()
    {
        if (Input.WentDown(Key.Escape))
            NotifyBackButtonPressed();
    }
}
