/*
 * Shows a share from 0 to 1 as the width of a fill, at once or over time. SetProgress stores the
 * target, then either sets the width directly or starts a routine that moves it a little each
 * frame. Both ways end in SetIndicator, which also starts or stops the decor animation.
 */
using System.Collections;
using Kestrova.Core.Animations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Oxlen;

/// <summary>A bar that fills from the left, softly when asked.</summary>
public class HorizontalProgressBar : View
{
    /// <summary>Shorter than this the fill's round ends would lose their shape.</summary>
    private const float ShortestFill = 125;

    private float _progress;
    private Routine? _progressChangesCoroutine;

    /// <summary>The fill's width when everything is done.</summary>
    public float ProgressBarWidth { get; set; }

    public Transform? Fill { get; set; }

    /// <summary>What the fill lies on.</summary>
    public Graphic? Track { get; set; }

    /// <summary>The light that runs over the fill.</summary>
    public Panel? Decor { get; set; }

    /// <summary>Seconds that a soft change takes.</summary>
    public float ProgressChangeDuration { get; set; }

    /// <summary>Plays until everything is done.</summary>
    public AbstractAnimation? DecorAnimation { get; set; }

    /// <summary>
    /// Assigning this jumps to the new value, whereas SetProgress with one argument glides there.
    /// </summary>
    public float Progress
    {
        get => _progress;
        set => SetProgress(value, animate: false);
    }

    public bool IsSettingsValid => DecorAnimation is not null && Fill is not null;

    public float IndicatorWidth => Fill!.Width;

    public void SetProgress(float progress) => SetProgress(progress, animate: true);

    public void SetProgress(float progress, bool animate)
    {
        _progress = Math.Clamp(progress, 0, 1);
        // A duration of zero takes the direct way too, as the routine divides by it.
        if (!animate || Approximately.Equal(ProgressChangeDuration, 0))
        {
            SetIndicator(_progress);
            return;
        }

        // The former routine is stopped first, or two would set the width in turn.
        StopContinuesAction(_progressChangesCoroutine);
        _progressChangesCoroutine = StartContinuesAction(ChangeProgress());
    }

    public void SetDecorColor(Color color) =>
        Decor?.Gradient = new(new(0, color.WithAlpha(0)), new(0.5f, color), new(1, color.WithAlpha(0))) { Angle = 90 };

    private void SetIndicator(float value)
    {
        if (!IsSettingsValid)
        {
            EngineLog.Warning("ProgressBar settings are not valid");
            return;
        }

        // With a full width of 500, a value of 0.5 gives 250, but 0.1 would give 50 and is raised
        // to 125.
        Fill!.Width = Math.Max(ProgressBarWidth * value, ShortestFill);
        // Judged by the target, not by the width shown, so the decor stops as soon as a glide
        // toward 1 begins.
        DecorAnimation!.SetPlaying(!Approximately.Equal(_progress, 1));
    }

    private IEnumerator ChangeProgress()
    {
        if (!IsSettingsValid)
        {
            EngineLog.Warning("ProgressBar has no progress indicators");
            yield break;
        }

        // Starts from the width on screen, so a glide that interrupts another goes on without a
        // jump.
        var start = IndicatorWidth / ProgressBarWidth;
        var (elapsed, share) = (0f, 0f);
        while (!Approximately.Equal(share, 1))
        {
            share = Math.Clamp(elapsed / ProgressChangeDuration, 0, 1);
            // From 0.25 to 0.75, half the time gives 0.5. The loop ends only after a share of 1
            // was drawn, so the last step lands on the target.
            SetIndicator(start + (_progress - start) * share);
            yield return null;
            elapsed += Clock.DeltaTime;
        }

        _progressChangesCoroutine = null;
    }
}
