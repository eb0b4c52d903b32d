using System.Globalization;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A ring that runs out around the seconds left, with a marker at its moving end.</summary>
public sealed class CountdownTimerView : Component
{
    public TextLabel Text { get; set; } = null!;

    /// <summary>The ring, filled by its share.</summary>
    public Image Progress { get; set; } = null!;

    /// <summary>Spans the ring and carries the marker at its top.</summary>
    public Transform EndCorner { get; set; } = null!;

    public void SetTimerDuration(int seconds) => Text.Text = seconds.ToString(CultureInfo.InvariantCulture);

    public void SetTimerProgress(float progress)
    {
        Progress.FillAmount = progress;
        EndCorner.LocalEulerAngles = new(0, 0, progress * (Progress.FillClockwise ? -360 : 360));
    }
}
