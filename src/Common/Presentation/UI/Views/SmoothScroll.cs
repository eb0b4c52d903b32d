/*
 * Reads, sets and animates the position of a scroll area. Run is a coroutine that takes the start
 * position once, then sets an eased position each frame, calls onStep and yields. An area with
 * Horizontal set is moved along that axis only, even if it is vertical too.
 */
using System.Collections;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>Moves a scroll area along its one axis, softly over time.</summary>
internal static class SmoothScroll
{
    private const float ShortestDuration = 0.01f;

    public static bool IsZero(float duration) => Approximately.Equal(duration, 0);

    public static float GetPosition(ScrollArea area) => area.Horizontal ? area.HorizontalPosition : area.VerticalPosition;

    public static void SetPosition(ScrollArea area, float position)
    {
        if (area.Horizontal)
            area.HorizontalPosition = position;
        else
            area.VerticalPosition = position;
    }

    /// <summary>Steps once a frame to the normalized position; a duration of 0 takes one short step.</summary>
    public static IEnumerator Run(ScrollArea area, float target, float duration, Action onStep)
    {
        // Keeps the division below from dividing by zero.
        if (IsZero(duration))
            duration = ShortestDuration;
        var start = GetPosition(area);
        // With a duration of 0.2 and frames of 0.1, progress runs 0, 0.5, 1, which makes three
        // steps.
        for (var elapsed = 0f; ; elapsed += Clock.DeltaTime)
        {
            var progress = Math.Clamp(elapsed / duration, 0, 1);
            var eased = Math.Clamp(progress.InterpolateAccelerateDeccelerate(), 0, 1);
            SetPosition(area, start + (target - start) * eased);
            onStep();
            yield return null;
            // Tested after the yield, so one more frame passes at the final position before the
            // coroutine ends.
            if (Approximately.Equal(progress, 1))
                yield break;
        }
    }
}
