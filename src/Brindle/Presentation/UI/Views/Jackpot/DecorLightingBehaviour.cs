using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Jackpot;

/// <summary>A bulb that changes between two colours for as long as it is to be seen.</summary>
public sealed class DecorLightingBehaviour : Component
{
    private Graphic _spriteRenderer = null!;
    private Color _activeColor;
    private Color _idleColor;
    private float _fadeDuration;
    private float _fadeOffset;

    /// <param name="seconds">How long each colour is held.</param>
    /// <param name="offset">How long the bulb waits at first, so that neighbours blink in turn.</param>
    public static void Build(Graphic bulb, Color active, Color idle, float seconds, float offset) => bulb.Object.Add<DecorLightingBehaviour>(light =>
    {
        (light._spriteRenderer, light._activeColor, light._idleColor) = (bulb, active, idle);
        (light._fadeDuration, light._fadeOffset) = (seconds, offset);
    });

    protected override void OnEnabled() => StartRoutine(Blink());

    private IEnumerator Blink()
    {
        yield return new WaitSeconds(_fadeOffset);
        while (IsActiveAndEnabled)
        {
            _spriteRenderer.Color = _activeColor;
            yield return new WaitSeconds(_fadeDuration);
            _spriteRenderer.Color = _idleColor;
            yield return new WaitSeconds(_fadeDuration);
        }
    }
}
