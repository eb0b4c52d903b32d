using Kestrova.Engine;

namespace Kestrova.Core.Scenes;

/// <summary>Ties a canvas to the camera of the user interface.</summary>
public sealed class UICanvas : Component
{
    public Canvas? RenderCanvas { get; set; }

    public ViewCamera RenderCamera { get; private set; } = ViewCamera.Main;

    protected override void OnCreated() => RenderCamera = UICamera.Instance?.RenderCamera ?? RenderCamera;
}
