using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Holds the camera that shows the user interface. The first one stays for the whole run; later ones remove themselves.</summary>
public sealed class UICamera : Component
{
    private static UICamera? s_instance;

    public static UICamera? Instance => s_instance is { IsDestroyed: false } living ? living : null;

    public ViewCamera RenderCamera { get; set; } = ViewCamera.Main;

    protected override void OnCreated()
    {
        if (Instance is not null)
        {
            Object.Destroy();
            return;
        }

        s_instance = this;
        Object.KeepAcrossScenes();
    }
}
