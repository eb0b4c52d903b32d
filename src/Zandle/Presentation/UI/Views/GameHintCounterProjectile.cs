/*
 * Shows a value in a bubble, with a trail that can be switched, and ends by growing and fading
 * out. The flight itself is left to the caller. After the exit the bubble is enlarged and
 * transparent, so InvalidateProjectile has to run before it is used again.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>A bubble with a number that flies to the score and bursts there.</summary>
public sealed partial class GameHintCounterProjectile : ZandleView
{
    private TrailRenderer _trailRenderer = null!;
    private SceneObject _counter = null!;
    private TextLabel _counterValue = null!;
    private CanvasGroup _counterCanvasGroup = null!;
    private Vector3 _counterEndScale;
    private float _counterExitDuration = 0.3f;

    public int SortingOrder { get; private set; }

    public void SetCounterEnabled(bool enabled) => _counter.SetActive(enabled);

    public void SetCounterValue(int value) => _counterValue.Text = value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Draws the bubble over those beside it of a lower order.</summary>
    public void SetSortingOrder(int order)
    {
        SortingOrder = order;
        if (Object.Parent is not { } parent)
            return;
        // Goes last first, so that its own place does not disturb the count of those below it.
        Object.MoveToFront();
        // Stops at the first bubble of a higher order: beside orders 1 and 3, a 2 counts one and
        // goes between them. Equal orders and other objects are passed over, so it lands above
        // them.
        var above = parent.Children.TakeWhile(other => other == Object || !(other.Get<GameHintCounterProjectile>()?.SortingOrder > order)).Count();
        if (above < parent.Children.Count)
            Object.SetSiblingIndex(above);
    }

    public void SetTrailEnabled(bool enabled)
    {
        // Clears only when the trail was hidden; enabling it again in flight keeps the ribbon.
        if (enabled && !_trailRenderer.Object.IsActive)
            _trailRenderer.Clear();
        _trailRenderer.Object.SetActive(enabled);
    }

    public void SetTrailAlpha(float alpha) => _trailRenderer.SetAlpha(alpha);

    public Routine PlayCounterExitAnimation()
    {
        var alpha = _counterCanvasGroup.Alpha;
        return StartContinuesAction(_counterExitDuration, 0, progress =>
        {
            var share = Math.Clamp(progress.InterpolateDecelerate(1), 0, 1);
            Transform.LocalScale = Vector3.Lerp(Vector3.Zero, _counterEndScale, share);
            _counterCanvasGroup.Alpha = float.Lerp(alpha, 0, share);
        });
    }

    /// <summary>Back to how it waits for the next flight.</summary>
    public void InvalidateProjectile()
    {
        Transform.LocalScale = Vector3.Zero;
        _counterCanvasGroup.Alpha = 1;
    }
}
