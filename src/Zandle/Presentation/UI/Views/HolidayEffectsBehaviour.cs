using System.Collections;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>
/// Shows one of several small decorations at a time, picked by chance. The next one comes only while the player does
/// something: a screen that nobody looks at keeps still.
/// </summary>
public sealed class HolidayEffectsBehaviour : ZandleView
{
    /// <summary>How long after his last move somebody is taken to watch.</summary>
    private const double WatchingSeconds = 2;

    private bool _active;
    private int _effectIndex;
    private Routine? _rotation;

    public bool PlayOnAwake { get; set; }

    /// <summary>Seconds before the first effect.</summary>
    public float StartDelay { get; set; }

    /// <summary>Shortest and longest pause between two effects, in seconds.</summary>
    public (float Min, float Max) EffectsInterval { get; set; }

    public List<HolidayEffect> Effects { get; set; } = [];

    public void Play()
    {
        Stop();
        _active = true;
        _rotation = StartContinuesAction(Rotate());
    }

    public void Stop()
    {
        if (_rotation is null)
            return;
        _active = false;
        StopContinuesAction(_rotation);
        _rotation = null;
        if (_effectIndex < Effects.Count)
            Effects[_effectIndex].Effect.SetActive(false);
        _effectIndex = 0;
    }

    /// <summary>The effect for a draw between 0 and 1; a larger weight makes it likelier.</summary>
    public int PickEffect(double draw)
    {
        Effects.Sort(static (a, b) => a.Probability.CompareTo(b.Probability));
        var (all, total) = (Effects.Sum(static effect => effect.Probability), 0.0);
        for (var i = 0; i < Effects.Count; i++)
        {
            total += Effects[i].Probability / all;
            if (total >= draw)
                return i;
        }

        return 0;
    }

    protected override void OnEnableView()
    {
        if (PlayOnAwake)
            Play();
    }

    protected override void OnDisableView() => Stop();

    private IEnumerator Rotate()
    {
        yield return new WaitSeconds(StartDelay);
        while (_active && Effects.Count > 0)
        {
            Effects[_effectIndex].Effect.SetActive(false);
            _effectIndex = PickEffect(Random.Shared.NextDouble());
            var effect = Effects[_effectIndex];
            effect.Effect.SetActive(true);
            yield return new WaitSeconds(effect.Duration);
            effect.Effect.SetActive(false);
            yield return new WaitSeconds(float.Lerp(EffectsInterval.Min, EffectsInterval.Max, Random.Shared.NextSingle()));
            yield return new WaitUntil(static () => Input.QuietSeconds < WatchingSeconds);
        }
    }
}

/// <summary>A decoration that is switched on for some seconds, and how likely it is beside the others.</summary>
public sealed record HolidayEffect(float Duration, float Probability, SceneObject Effect);
