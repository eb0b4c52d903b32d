using System.Collections;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Presentation.Models;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Roulette;

/// <summary>A wheel of multipliers. It asks for a spin when it is tapped or swiped; its owner decides, starts the spin and stops it.</summary>
public sealed partial class RouletteView : View
{
    private const float FullTurn = 360;

    /// <summary>Degrees a second at full speed. With it the slow-down begins as fast as the wheel was turning.</summary>
    private const float FullSpeed = 840;

    private const float SlowDownSeconds = 3;
    private const float SecondsAtFullSpeed = 1;
    private const int Blinks = 6;

    /// <summary>A wheel that stops on a line between two sectors would leave the player in doubt.</summary>
    private const float SureShareOfSector = 0.85f;

    private static readonly Curve s_startSpinCurve = new(new(0, 0), new(0.5f, 1));
    private static readonly Curve s_endSpinCurve = new(new Curve.Key(0, 1, 0, -2 / SlowDownSeconds), new Curve.Key(SlowDownSeconds, 0));
    private static readonly Color[] s_sectionColors = [Palette.Primary, Palette.Background.Evaluate(0)];
    private static readonly Color[] s_activeSectionColor = [Palette.Reward, Palette.RewardSoft];

    /// <summary>In the order in which they stand on the wheel.</summary>
    private OrderedDictionary<RoulettePrizeViewModel, RouletteSectorView> _sectorViews = [];

    private bool _interactable;
    private float _rotationSpeedK;
    private Routine? _startRoutine;
    private Routine? _turnRoutine;

    /// <summary>From the start of a spin until the wheel is at rest again.</summary>
    public bool IsSpinning { get; private set; }

    public Action<RouletteView>? OnRequestSpin { get; set; }

    private float SectorAngle => FullTurn / Math.Max(1, _sectorViews.Count);

    private float Angle
    {
        get => _sectorsTransform.Transform.LocalEulerAngles.Z;
        set => _sectorsTransform.Transform.LocalEulerAngles = new(0, 0, value);
    }

    public void Initialize()
    {
        _rouletteCenter.OnClickListener = _ => TryRequestSpin();
        _rouletteCylinder.OnDragListener = _ => TryRequestSpin();
    }

    public void SetInteractable(bool interactable)
    {
        _interactable = interactable;
        _rouletteCenter.SetInteractable(interactable && !IsSpinning);
        _rouletteCylinder.SetInteractable(interactable);
    }

    public void TryRequestSpin()
    {
        if (_interactable && !IsSpinning)
            OnRequestSpin?.Invoke(this);
    }

    /// <summary>Lays out the prizes. Those that were on the wheel before take their new places, and what was won turns to the pointer.</summary>
    public void SetRoulette(RouletteViewModel roulette)
    {
        var before = _sectorViews;
        _sectorViews = [];
        foreach (var prize in roulette.Prizes)
            _sectorViews[prize] = before.Remove(prize, out var known) ? known : s_sectorView.Create(_sectorsTransform);
        foreach (var removed in before.Values)
            Remove(removed);

        InvalidatePrizes(withSizes: true);
        StartTurn(SpinToSector(roulette.Prizes.FindIndex(static prize => prize.IsActive), 0.64f, 0));
    }

    public void StartSpin()
    {
        StopContinuesAction(_startRoutine);
        StopContinuesAction(_turnRoutine);
        GetAudio<IBrindleAudioRepository>()?.PlayRouletteSpinSfx();
        _startRoutine = StartContinuesAction(SpeedUp());
    }

    /// <summary>Lets the wheel run out. It goes back to what was won before, if anything was.</summary>
    public void EndSpin() => StartContinuesAction(RunOut());

    /// <returns>Ends when the wheel has come to rest on the prize and the player has seen it.</returns>
    public Routine EndSpin(RoulettePrizeViewModel roulettePrize) => StartContinuesAction(StopOn(roulettePrize));

    /// <remarks>By the clock, so that the wheel is as fast on a slow device.</remarks>
    protected override void OnUpdate()
    {
        if (IsSpinning && _rotationSpeedK > 0)
            Angle += FullSpeed * _rotationSpeedK * Clock.DeltaTime;
    }

    private IEnumerator SpeedUp()
    {
        SetSpinning(true);
        InvalidatePrizes(withSizes: false);
        for (var elapsed = 0f; elapsed < s_startSpinCurve.Duration; elapsed += Clock.DeltaTime)
        {
            _rotationSpeedK = s_startSpinCurve.Evaluate(elapsed);
            yield return null;
        }

        _rotationSpeedK = s_startSpinCurve.LastValue;
        yield return new WaitSeconds(SecondsAtFullSpeed);
    }

    private IEnumerator StopOn(RoulettePrizeViewModel won)
    {
        yield return _startRoutine;
        _rotationSpeedK = 0;
        var index = _sectorViews.IndexOf(won);
        foreach (var prize in _sectorViews.Keys)
            prize.IsActive = prize.Equals(won);

        GetAudio<IBrindleAudioRepository>()?.PlayRouletteSpinSfx();
        var landing = (Random.Shared.NextSingle() * 2 - 1) * SureShareOfSector * SectorAngle / 2;
        var end = AngleOf(index) - landing;
        var start = end - 3 * FullTurn - Remainder(end - Angle);
        for (var elapsed = 0f; elapsed < s_endSpinCurve.Duration; elapsed += Clock.DeltaTime)
        {
            Angle = float.Lerp(end, start, s_endSpinCurve.Evaluate(elapsed));
            yield return null;
        }

        Angle = end;
        yield return new WaitSeconds(0.34f);
        if (won.IsBigWin)
            _vfxConfetti.SetActive(true);
        StartTurn(SpinToSector(index, 1, 0.33f));
        yield return ShowResult(_sectorViews.GetAt(index).Value);
        SetSpinning(false);
    }

    private IEnumerator RunOut()
    {
        yield return _startRoutine;
        var active = FindActive();
        if (active >= 0)
        {
            _rotationSpeedK = 0;
            yield return SpinToSector(active, 0.33f, 0);
        }
        else
        {
            for (var elapsed = 0f; elapsed < s_endSpinCurve.Duration; elapsed += Clock.DeltaTime)
            {
                _rotationSpeedK = s_endSpinCurve.Evaluate(elapsed);
                yield return null;
            }
        }

        SetSpinning(false);
        InvalidatePrizes(withSizes: false);
    }

    /// <summary>Blinks, so that nobody misses what he has won.</summary>
    private IEnumerator ShowResult(RouletteSectorView sector)
    {
        GetAudio()?.PlayWinSfx();
        sector.SetLightEnabled(true);
        for (var i = 0; i < Blinks; i++)
        {
            sector.SetColor(s_activeSectionColor[i % 2], Palette.OnReward);
            yield return new WaitSeconds(0.3f);
        }

        sector.SetColor(s_activeSectionColor[0], Palette.OnReward);
    }

    private void SetSpinning(bool spinning)
    {
        IsSpinning = spinning;
        _rotationSpeedK = 0;
        _rouletteCenter.SetInteractable(_interactable && !spinning);
    }

    private void InvalidatePrizes(bool withSizes)
    {
        var index = 0;
        foreach (var (prize, sector) in _sectorViews)
        {
            var isLit = !IsSpinning && prize.IsActive;
            sector.SetLightEnabled(isLit);
            if (isLit)
                sector.SetColor(s_activeSectionColor[0], Palette.OnReward);
            else
                sector.SetColor(s_sectionColors[index % 2], s_sectionColors[(index + 1) % 2]);

            if (withSizes)
            {
                sector.SetCoefficient(prize.Multiplier.ToReadableFraction());
                sector.SetSize(1f / _sectorViews.Count, new(0, 0, index * SectorAngle), new(0, 0, 90 - SectorAngle / 2));
            }

            index++;
        }
    }

    private void Remove(RouletteSectorView sector)
    {
        sector.Object.SetSiblingIndex(0);
        sector.DisableSector();
        StartContinuesAction(0, 2, _ => sector.Object.Destroy());
    }

    private void StartTurn(IEnumerator turn)
    {
        StopContinuesAction(_turnRoutine);
        _turnRoutine = StartContinuesAction(turn);
    }

    /// <summary>Turns the shorter way round.</summary>
    private IEnumerator SpinToSector(int index, float duration, float delay)
    {
        if (delay > 0)
            yield return new WaitSeconds(delay);
        var start = Angle;
        var way = Remainder(AngleOf(index) - start + FullTurn / 2) - FullTurn / 2;
        yield return ContinuesIEnumerator(duration, 0, progress => Angle = start + way * progress);
    }

    private int FindActive()
    {
        var index = 0;
        foreach (var prize in _sectorViews.Keys)
        {
            if (prize.IsActive)
                return index;
            index++;
        }

        return -1;
    }

    /// <summary>The wheel's angle with the middle of that sector at the pointer.</summary>
    private float AngleOf(int index) => SectorAngle / 2 - 90 - index * SectorAngle;

    private static float Remainder(float angle) => angle - MathF.Floor(angle / FullTurn) * FullTurn;
}
