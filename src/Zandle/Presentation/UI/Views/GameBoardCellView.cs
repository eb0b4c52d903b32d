/*
 * Holds a cell's digit and state and runs its animations. A touch goes to the click listener, and
 * if that leaves the state as it was, a living cell shows a touch mark instead. The setters for
 * the four states go through SetState, which skips a repeated state, to ApplyState, which fades
 * the digit and background colours. Enter, exit, copy and shake share one routine, so each stops
 * the one before it and resets the cell, while a colour change can run beside them.
 */
using System.Globalization;
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Extentions;
using Kestrova.Core.Vibration;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>One square of the board: a digit in one of four states, that answers as soon as the finger touches it.</summary>
public sealed partial class GameBoardCellView : ZandleView, IPointerDownHandler, IPointerUpHandler
{
    /// <summary>
    /// The sum of the beats below, 2 + 4 + 4 + 3 + 2 + 1. With a smaller number the shake would end
    /// with the digit still off its place.
    /// </summary>
    private const int ShakeBeats = 16;

    /// <summary>
    /// Each swing starts where the last one ended, and gets two beats per unit of distance: 2 from
    /// 0 to 1, 4 from 1 to -1, 3 from 1 to -0.5. The last target is 0, so the digit comes to rest
    /// without a jump.
    /// </summary>
    private static readonly (float To, int Beats)[] s_swings = [(1, 2), (-1, 4), (1, 4), (-0.5f, 3), (0.5f, 2), (0, 1)];

    private TextLabel _number = null!;
    private Graphic _background = null!;
    private Graphic _foreground = null!;
    private CanvasGroup _canvasGroup = null!;
    private ImageView _journeyCrystalIcon = null!;
    private ViewStateProperties _defaultState = null!;
    private ViewStateProperties _deadState = null!;
    private ViewStateProperties _selectedState = null!;
    private ViewStateProperties _hintedState = null!;
    private bool _isInteractable;
    private Color _foregroundColor;
    private float _copyAnimationDuration;
    private float _obstructingAnimationDuration;
    private Vector2 _obstructingShakeVector;
    private float _enterAnimationDuration;
    private float _exitAnimationDuration;

    private Routine? _cellAnimation;
    private ViewState _state;

    public enum ViewState
    {
        /// <summary>
        /// A new cell starts here, so its first SetDefault is not taken for a repeat.
        /// </summary>
        None = 0,
        Default = 1,
        Selected = 2,
        Hinted = 3,
        Dead = 4,
    }

    /// <summary>Receives the taps, also those on a cleared digit.</summary>
    public Action<GameBoardCellView>? OnClickListener { get; set; }

    /// <summary>Told when the finger that touched it is lifted, and whether it is still over the cell.</summary>
    public Action<GameBoardCellView, bool>? OnReleaseListener { get; set; }

    /// <summary>Where the digit stands in the world; effects fly from there.</summary>
    public Vector3 Center => _number.Transform.WorldPosition;

    public string Number => _number.Text;

    public int Id { get; private set; }

    public int Row { get; private set; }

    public int Column { get; private set; }

    public ViewState State => _state;

    public Transform RectTransform => Transform;

    public Transform JourneyCrystalTransform => _journeyCrystalIcon.Transform;

    /// <summary>The latest change of colours.</summary>
    public Routine? StateAnimation { get; private set; }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!_isInteractable)
            return;
        // A dead cell gives no sound or vibration, but the listener below still hears of the tap.
        if (_state != ViewState.Dead)
        {
            GetAudio()?.PlayBoardCellToggleSfx();
            VibrationSystem.Instance.Play(VibrationId.Selection);
        }

        // Read before the listener runs, since it may change the state within the call. Default to
        // Selected is answer enough; Default to Default needs the mark.
        var before = _state;
        OnClickListener?.Invoke(this);
        if (_state == before && before != ViewState.Dead)
            ShowTouch();
    }

    /// <summary>
    /// The target may be a child such as the digit, so the cell is looked for among its parents. No
    /// target counts as not over the cell. Interactability is not checked, so a cell disabled
    /// during the touch still reports the release.
    /// </summary>
    public void OnPointerUp(PointerEvent pointer) =>
        OnReleaseListener?.Invoke(this, pointer.Target?.GetInParents<GameBoardCellView>() == this);

    public void SetActive(bool active) => Object.SetActive(active);

    public void SetId(int id) => Id = id;

    public void SetPosition(int row, int column) => (Row, Column) = (row, column);

    public void SetNumber(string number) => _number.Text = number;

    public void SetNumber(int number) => SetNumber(number.ToString(CultureInfo.InvariantCulture));

    public void SetJourneyCrystalImage(string? path)
    {
        var visible = !string.IsNullOrEmpty(path);
        _journeyCrystalIcon.Object.SetActive(visible);
        // The same path is not loaded into the view again. A null or empty path only hides the
        // icon and leaves its image in place.
        if (visible && path != _journeyCrystalIcon.Path)
            _journeyCrystalIcon.SetImage(path);
    }

    /// <summary>
    /// Governs touches and the hand pointer; states and animations can still be set from code.
    /// </summary>
    public void SetInteractable(bool interactable) => _isInteractable = interactable;

    public void SetDefault(bool animate) => SetState(ViewState.Default, _defaultState, animate);

    public void SetSelected(bool animate) => SetState(ViewState.Selected, _selectedState, animate);

    public void SetHinted(bool animate) => SetState(ViewState.Hinted, _hintedState, animate);

    public void SetDead(bool animate) => SetState(ViewState.Dead, _deadState, animate);

    public void SetState(ViewState state, ViewStateProperties properties, bool animate)
    {
        // A repeat leaves a running colour change alone, and its properties are ignored even if
        // they differ.
        if (_state == state)
            return;
        // Changed before the colours move, because OnPointerDown compares it as soon as the
        // listener returns.
        _state = state;
        if (state == ViewState.Default)
            _number.Color = properties.NumberColor; // halfway from white to ink it would vanish on its fading tile
        ApplyState(properties, animate);
    }

    /// <summary>
    /// Changes the colours only; State keeps its value.
    /// </summary>
    public void ApplyState(ViewStateProperties properties, bool animate)
    {
        StopActiveStateAnimation();
        // Starting from the present colours lets a change that was cut short go on without a jump.
        var (number, background) = (_number.Color, _background.Color);
        StateAnimation = StartContinuesAction(animate ? properties.ApplyStateDuration : 0, 0, progress =>
        {
            var share = progress.InterpolateDecelerate(1);
            _number.Color = Color.Lerp(number, properties.NumberColor, share);
            _background.Color = Color.Lerp(background, properties.BackgroundColor, share);
        });
    }

    public void StopActiveStateAnimation() => StopContinuesAction(StateAnimation);

    /// <summary>Fades in under a fading flash.</summary>
    public Routine PlayEnterAnimation()
    {
        StopActiveCellAnimation();
        // The stop above may have made the cell opaque, so it is hidden before the first step of
        // the fade.
        _canvasGroup.Alpha = 0;
        return _cellAnimation = StartContinuesAction(_enterAnimationDuration, 0, progress =>
        {
            var share = progress.InterpolateAccelerateDeccelerate();
            _foreground.Color = Color.Lerp(_foregroundColor, _foregroundColor.WithAlpha(0), share);
            _canvasGroup.Alpha = share;
        });
    }

    /// <summary>Flashes, then fades out and stays invisible.</summary>
    public Routine PlayExitAnimation()
    {
        StopActiveCellAnimation();
        // Read after the stop, which sets it to 1 if a cell animation had been started: an exit
        // that interrupts an enter fades from 1.
        var alpha = _canvasGroup.Alpha;
        return _cellAnimation = StartContinuesAction(_exitAnimationDuration, 0, progress =>
        {
            // The first half raises the flash, the second holds it while the cell fades. At 0.25
            // the flash gets 0.5 and the fade 0; at 0.75 they get 1 and 0.5.
            Flash(Math.Min(progress * 2, 1));
            _canvasGroup.Alpha = float.Lerp(alpha, 0, Math.Max(progress * 2 - 1, 0).InterpolateAccelerateDeccelerate());
        });
    }

    /// <summary>Flashes, as the digit is copied.</summary>
    public Routine PlayCopyAnimation()
    {
        StopActiveCellAnimation();
        // Up and down again: progress 0.25 gives 0.5, 0.5 gives 1, and 0.75 gives 0.5.
        return _cellAnimation = StartContinuesAction(_copyAnimationDuration, 0, progress => Flash(progress < 0.5f ? progress * 2 : 2 - progress * 2));
    }

    /// <summary>Shakes the digit that stands between the two that were picked.</summary>
    public Routine PlayObstructingAnimation()
    {
        StopActiveCellAnimation();
        // The swing replaces the position instead of adding to it, so the digit's resting place
        // has to be zero.
        return _cellAnimation = StartContinuesAction(_obstructingAnimationDuration, 0, progress =>
            _number.Transform.AnchoredPosition = _obstructingShakeVector * Swing(progress));
    }

    public void StopActiveCellAnimation()
    {
        // The field stays set after an animation has run out, so a later call also brings back a
        // cell that an exit left invisible.
        if (_cellAnimation is null)
            return;
        StopContinuesAction(_cellAnimation);
        _cellAnimation = null;
        ResetCell();
    }

    /// <summary>
    /// Undoes what the cell animations change; digit and background colours belong to the state and
    /// stay.
    /// </summary>
    public void ResetCell()
    {
        _number.Transform.AnchoredPosition = Vector2.Zero;
        _foreground.Color = Color.White.WithAlpha(0);
        _canvasGroup.Alpha = 1;
    }

    private void Flash(float strength) =>
        _foreground.Color = _foregroundColor.WithAlpha(_foregroundColor.A * strength.InterpolateAccelerateDeccelerate());

    /// <summary>How far the digit is off its place: six swings at the same average speed, of which the last reach only half as far.</summary>
    private static float Swing(float progress)
    {
        // Progress 0.25 is beat 4: the first swing uses up 2, and the other 2 are half of the
        // second, midway from 1 to -1.
        var (from, beat) = (0f, progress * ShakeBeats);
        foreach (var (to, beats) in s_swings)
        {
            if (beat < beats)
                return float.Lerp(from, to, (beat / beats).InterpolateAccelerateDeccelerate());
            (from, beat) = (to, beat - beats);
        }

        // Reached at progress 1, when all 16 beats are used up.
        return 0;
    }

    /// <summary>How a state looks, and how long the change into it takes.</summary>
    public sealed record ViewStateProperties(Color NumberColor, Color BackgroundColor, float ApplyStateDuration);
}
