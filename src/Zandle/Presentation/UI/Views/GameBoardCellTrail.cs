/*
 * Fades both end colours of a trail renderer by their alpha. EnableTrailing shows the ribbon and
 * fades it in; DisableTrailing stops that fade, continues from the alpha it had reached and hides
 * the object at the end.
 */
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Fades the ribbon behind a flying cell in and out.</summary>
public sealed class GameBoardCellTrail : ZandleView
{
    private Routine? _enabling;

    public TrailRenderer TrailRenderer { get; set; } = null!;

    public float EnableTrailDuration { get; set; } = 0.1f;

    public float DisableTrailDuration { get; set; } = 0.3f;

    public Routine EnableTrailing()
    {
        // Drops the old points first, or the ribbon would stretch from the last flight to the new
        // one.
        TrailRenderer.Clear();
        TrailRenderer.Object.SetActive(true);
        return _enabling = Fade(EnableTrailDuration, 0, 1);
    }

    public Routine DisableTrailing()
    {
        // Otherwise both fades would write the colours at once.
        StopContinuesAction(_enabling);
        return Fade(DisableTrailDuration, null, 0, () => TrailRenderer.Object.SetActive(false));
    }

    /// <summary>
    /// Without a start value, each end fades from its own present alpha.
    /// </summary>
    private Routine Fade(float duration, float? from, float to, IEnumeratorCompletedCallback? onComplete = null)
    {
        var (start, end) = (TrailRenderer.StartColor, TrailRenderer.EndColor);
        return StartContinuesAction(
            duration,
            0,
            progress =>
            {
                var share = progress.InterpolateAccelerateDeccelerate();
                TrailRenderer.StartColor = start.WithAlpha(float.Lerp(from ?? start.A, to, share));
                TrailRenderer.EndColor = end.WithAlpha(float.Lerp(from ?? end.A, to, share));
            },
            onComplete);
    }
}
