using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A ring that fills clockwise from the top, with round ends.</summary>
public class CircleProgressBar : View
{
    private bool _backgroundVisible = true;

    public Image Fill { get; set; } = null!;

    /// <summary>The round end that moves.</summary>
    public Graphic? HandlerStart { get; set; }

    /// <summary>The round end at the top.</summary>
    public Graphic? HandlerEnd { get; set; }

    public Graphic? Background { get; set; }

    /// <summary>Turns with the progress and carries the moving end.</summary>
    public Transform HandlerStartArea { get; set; } = null!;

    public float Progress { get; private set; }

    public bool BackgroundVisible
    {
        get => _backgroundVisible;
        set
        {
            _backgroundVisible = value;
            Background?.Object.SetActive(value);
        }
    }

    public void SetProgress(float progress)
    {
        Progress = Math.Clamp(progress, 0, 1);
        Fill.FillAmount = Progress;
        HandlerStartArea.LocalEulerAngles = new Vector3(0, 0, -360 * Progress);
        HandlerStart?.Enabled = Progress > 0;
        HandlerEnd?.Enabled = Progress > 0;
    }

    public void SetFillColor(Color color)
    {
        Fill.SetColor(color);
        HandlerStart.SetColor(color);
        HandlerEnd.SetColor(color);
    }

    public void SetBackgroundColor(Color color) => Background.SetColor(color);
}
