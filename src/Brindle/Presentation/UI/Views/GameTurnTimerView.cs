/*
 * Shows the share of a turn that is left as a ring, with a second ring over the same content for
 * pulses. SetProgress redraws the ring when the change is large enough, then turns the share into
 * a whole step and calls Notify when that step changes. Colour and pulse rate follow the same two
 * thresholds. The content starts hidden, so Progress is null until SetActive shows it.
 */
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>A ring that empties while a turn runs out. It changes its colour, and pulses ever faster.</summary>
public sealed class GameTurnTimerView : View
{
    private const float PulseSeconds = 0.33f;
    private const float Thickness = 9;
    private const float PulseThickness = 16;

    /// <summary>Less than a pixel of the ring: redrawing for it would only cost power.</summary>
    private const float SmallestStep = 1 / 600f;

    private readonly Color _maxColor = Palette.Done;
    private readonly Color _midColor = Palette.Reward;
    private readonly Color _minColor = Palette.Danger;

    private SceneObject _content = null!;
    private CircleProgressBar _indicator = null!;
    private Image _notifyer = null!;
    /// <summary>
    /// The last whole step seen; zero means that no countdown is under way.
    /// </summary>
    private int _lastNotify;
    /// <summary>
    /// Not null while a pulse runs, which keeps a second one from starting.
    /// </summary>
    private Routine? _notifyRoutine;

    public static GameTurnTimerView Build(SceneObject parent, float size)
    {
        var item = new SceneObject("TurnTimer", parent);
        var content = new SceneObject("Content", item);
        content.SetActive(false);
        var pulse = new SceneObject("Pulse", content).Add<Image>(static image =>
            (image.Sprite, image.Color, image.CatchesPointer) = (Sprite.Ring(100, 100 * PulseThickness / 146), Color.Clear, false));
        pulse.Transform.Fill(-8, -8, -8, -8);
        var ring = Kit.Ring(content, size, Thickness);
        return item.Add<GameTurnTimerView>(view => (view._content, view._indicator, view._notifyer) = (content, ring, pulse));
    }

    /// <summary>The share of the turn that is left; none while no turn runs.</summary>
    public float? Progress => _content.IsActive ? _indicator.Progress : null;

    public void SetActive(bool active) => _content.SetActive(active);

    public void SetProgress(float progress)
    {
        // Exactly 0 and 1 pass however small the change is, so the ring can end quite empty or
        // quite full.
        if (Math.Abs(_indicator.Progress - progress) >= SmallestStep || progress is 0 or 1)
        {
            if (_indicator.Progress != progress)
                _indicator.SetProgress(progress);
            _indicator.SetFillColor(GetColor(progress));
        }

        // A step is 0.05 of the turn above one half, 0.025 down to 0.15, and 1/60 below that, so
        // pulses come closer together. For example, 0.62 gives 12, 0.32 gives 12 and 0.12 gives 7.
        var step = (int)(GetDivider(progress) * progress / 10);
        if (step == _lastNotify)
            return;

        // Leaving step zero is the start of a turn and stays without a pulse. Falling to step zero
        // pulses once more and makes the next turn start quietly.
        var isFirst = _lastNotify == 0;
        _lastNotify = step;
        if (!isFirst)
            Notify();
    }

    /// <summary>Lets the ring light up once.</summary>
    public void Notify()
    {
        if (_notifyRoutine is not null)
            return;

        // Taken once, so a pulse keeps its colour even if the ring changes meanwhile. Its alpha
        // follows 2p(1 - p): nothing at both ends, half the ring's alpha in the middle.
        var color = _indicator.Fill.Color;
        _notifyRoutine = StartContinuesAction(
            PulseSeconds,
            0,
            progress => _notifyer.Color = color.WithAlpha(color.A * 2 * progress * (1 - progress)),
            () => _notifyRoutine = null);
    }

    public Color GetColor(float progress) => progress > 0.5f ? _maxColor : progress > 0.15f ? _midColor : _minColor;

    /// <summary>
    /// Keep these thresholds equal to those in GetColor, or the pulse rate would change at another
    /// moment than the colour.
    /// </summary>
    public static float GetDivider(float progress) => progress > 0.5f ? 200 : progress > 0.15f ? 400 : 600;
}
