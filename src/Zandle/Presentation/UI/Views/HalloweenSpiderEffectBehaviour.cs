using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets a spider down on its thread, at a place and to a depth of its own choice.</summary>
public sealed partial class HalloweenSpiderEffectBehaviour : ZandleView
{
    private bool _playOnAwake;
    private Curve _animationCurve = null!;
    private Transform _spiderWeb = null!;
    private Transform _spider = null!;
    private float _minStartPivotX;
    private float _maxStartPivotX;
    private float _minEndPivotY;
    private float _maxEndPivotY;
    private Routine? _drop;

    public void Play()
    {
        Stop();
        var x = float.Lerp(_minStartPivotX, _maxStartPivotX, Random.Shared.NextSingle());
        var end = float.Lerp(_minEndPivotY, _maxEndPivotY, Random.Shared.NextSingle());
        _spiderWeb.AnchorMax = new(x, 1);
        Hang(new(x, 1));
        _drop = StartContinuesAction(ContinuesIEnumerator(_animationCurve, 0, progress =>
            Hang(new(x, float.Lerp(1, end, Math.Clamp(progress, 0, 1))))));
    }

    /// <summary>The spider stays where it is.</summary>
    public void Stop() => StopContinuesAction(_drop);

    protected override void OnEnableView()
    {
        if (_playOnAwake)
            Play();
    }

    /// <summary>Places the spider in its area, as a share of it, with the thread down to it.</summary>
    private void Hang(Vector2 at)
    {
        (_spider.Pivot, _spider.AnchorMin, _spider.AnchorMax, _spider.AnchoredPosition) = (at, at, at, Vector2.Zero);
        _spiderWeb.AnchorMin = at;
    }
}
