using System.Numerics;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>The ways on which things fly over the board.</summary>
internal static class Paths
{
    public static Vector3 Bezier(Vector3 from, Vector3 control, Vector3 to, float progress) =>
        Vector3.Lerp(Vector3.Lerp(from, control, progress), Vector3.Lerp(control, to, progress), progress);

    /// <summary>0 at both ends of the way, 1 in its middle.</summary>
    public static float Arch(float progress)
    {
        progress = Math.Clamp(progress, 0, 1);
        return 4 * progress * (1 - progress);
    }
}
