using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Holds the component that handles the user interface's events. The first one stays for the whole run; later ones remove themselves.</summary>
public sealed class UIEventSystem : Component
{
    private static UIEventSystem? s_instance;

    public Component? TargetEventSystem { get; set; }

    protected override void OnCreated()
    {
        if (s_instance is { IsDestroyed: false })
        {
            Object.Destroy();
            return;
        }

        s_instance = this;
        Object.KeepAcrossScenes();
    }
}
