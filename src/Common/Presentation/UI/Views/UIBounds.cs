using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Markers on the edges of something, which tell its size on the screen.</summary>
public class UIBounds : Component
{
    public SceneObject TopLeft { get; set; } = null!;
    public SceneObject TopRight { get; set; } = null!;
    public SceneObject BottomLeft { get; set; } = null!;
    public SceneObject BottomRight { get; set; } = null!;
    public SceneObject Center { get; set; } = null!;
    public SceneObject CenterLeft { get; set; } = null!;
    public SceneObject CenterRight { get; set; } = null!;
    public SceneObject CenterTop { get; set; } = null!;
    public SceneObject CenterBottom { get; set; } = null!;

    public float Width => CenterRight.Transform.WorldPosition.X - CenterLeft.Transform.WorldPosition.X;

    public float Height => CenterTop.Transform.WorldPosition.Y - CenterBottom.Transform.WorldPosition.Y;

    public float WigthUI => Transform.Width;

    public float HeightUI => Transform.Height;
}
