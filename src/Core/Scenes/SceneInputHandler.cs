using Kestrova.Core.Utils;
using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Tells the open scenes when the back key is pressed.</summary>
public sealed class SceneInputHandler : Component
{
    private static SceneInputHandler? s_instance;

    public static SceneInputHandler Instance => PersistentComponent.Get(ref s_instance, "SceneInputHandler");

    public event Action? OnBackButtonPressed;

    /// <summary>Who the key that is pressed now is meant for. Without a scene on top it is meant for all.</summary>
    internal SceneNode? BackKeyReceiver { get; private set; }

    public void NotifyBackButtonPressed()
    {
        // What the first listener does with the key must not make it the next one's.
        BackKeyReceiver = SceneManager.Instance.GetBackKeyReceiver();
        OnBackButtonPressed?.Invoke();
    }

    protected override void OnUpdate()
    {
        if (Input.WentDown(Key.Escape))
            NotifyBackButtonPressed();
    }
}
