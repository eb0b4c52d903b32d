using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Makes a bar at the screen's upper or lower edge reach over the strip that the device keeps for itself.</summary>
public sealed class ContentHeightFitter : Component
{
    /// <summary>The bar's own height.</summary>
    public float Height { get; set; }

    /// <summary>The screen's root.</summary>
    public Transform Canvas { get; set; } = null!;

    public Transform SafeArea { get; set; } = null!;

    protected override void OnStarted()
    {
        var unsafeShare = IsAt(1) ? 1 - SafeArea.AnchorMax.Y : IsAt(0) ? SafeArea.AnchorMin.Y : 0;
        Transform.Height = Height + Canvas.Height * unsafeShare;
    }

    private bool IsAt(float edge) => Approximately.Equal(Transform.AnchorMin.Y, edge) && Approximately.Equal(Transform.AnchorMax.Y, edge);
}
