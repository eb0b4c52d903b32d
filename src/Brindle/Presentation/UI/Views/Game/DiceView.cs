/*
 * Holds the state of one tile, its numbers, orientation, visible side and lift, and brings each
 * change to the layers. Every turn ends up in ShowAngle, whether set at once through Orientation
 * or animated by SetOrientation. Invalidate reads sprites, colours and the shadow offset from the
 * environment and then repaints with the numbers, lift and angle that the tile already has.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Game;

/// <summary>One tile: two halves with pips, or its back. However it lies, the light comes from above and the shadow falls straight down.</summary>
public sealed partial class DiceView() : StyledView(StyleGroupId.DiceView)
{
    private Routine? _turn;
    private Sprite? _dotsSprite;
    private Sprite?[] _dotsOverrideSprites = [];
    /// <summary>
    /// The angle now shown. During a turn it differs from that of Orientation, and it may leave the
    /// range from 0 to 360.
    /// </summary>
    private float _angle;

    public int DiceSideA { get; private set; }

    public int DiceSideB { get; private set; }

    /// <summary>Setting it turns the tile at once.</summary>
    public DiceOrientation Orientation
    {
        // The initial value goes straight to the backing field without running the setter, which
        // would need parts that are not built yet.
        get;
        set
        {
            field = value;
            // A turn still running would otherwise overwrite the new angle at its next step.
            StopContinuesAction(_turn);
            ShowAngle(AngleOf(value));
        }
    } = DiceOrientation.Vertical;

    public DiceSide Side
    {
        get;
        set
        {
            field = value;
            _foreground.SetActive(value == DiceSide.Foreground);
            _background.Object.SetActive(value == DiceSide.Background);
        }
    }

    /// <summary>Sides and shadow lie below all tiles beside it, not only below its own face.</summary>
    public bool IsCastsGlobalShadow
    {
        get => _shadow.HasOwnOrder;
        set => _shadow.HasOwnOrder = value;
    }

    /// <summary>How far it is held above the table, from 0 to 1: its shadow grows.</summary>
    public float Lift
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            ShowShadow();
        }
    }

    public Color ShadowColor { get; private set; }

    public float ShadowOffset { get; private set; }

    /// <param name="sideA">Pips of the first half, 0 to 6.</param>
    public void SetDice(int sideA, int sideB)
    {
        // SetNumber throws for a number outside 0 to 6, before the properties change. ShowDots
        // reads those properties, so it comes last.
        _sideA.SetNumber(sideA);
        _sideB.SetNumber(sideB);
        (DiceSideA, DiceSideB) = (sideA, sideB);
        ShowDots();
    }

    /// <summary>Turns it within a moment, the shorter way round.</summary>
    public void SetOrientation(DiceOrientation orientation)
    {
        // The target is already set, so a turn towards it that is still running goes on
        // undisturbed.
        if (orientation == Orientation)
            return;
        // Has to be saved first: the Orientation setter stops the old turn and jumps to the
        // target, and ShowAngle(from) then puts the tile back to where it was seen.
        var from = _angle;
        Orientation = orientation;
        ShowAngle(from);
        // The remainder lies between -180 and 180. From 0 to 270 it is -90, so the tile turns a
        // quarter clockwise and ends at -90, which looks the same as 270.
        var way = MathF.IEEERemainder(AngleOf(orientation) - from, 360);
        _turn = StartContinuesAction(TurnSeconds, 0, progress => ShowAngle(from + way * Curve.EaseInOut.Evaluate(progress)));
    }

    public override void Invalidate()
    {
        _background.Sprite = GetEnvironmentSprite(EnvironmentPropertyId.DiceBackgroundSprite);
        _face.Sprite = GetEnvironmentSprite(EnvironmentPropertyId.DiceForegroundSprite);
        ShadowColor = GetEnvironmentColor(EnvironmentPropertyId.DiceShadowColor);
        ShadowOffset = GetEnvironmentFloat(EnvironmentPropertyId.DiceShadowOffset);
        _dotsOverrideSprites = [.. GetEnvironmentArray(EnvironmentPropertyId.DiceDotOverrideSprites).Select(static item => item as Sprite)];
        _dotsSprite = GetEnvironmentSprite(EnvironmentPropertyId.DiceDotSprite);
        ShowDots();
        ShowShadow();
        // The angle has not changed, but the sides are placed by ShadowOffset, which has just been
        // read anew.
        ShowAngle(_angle);
    }

    /// <summary>Counter-clockwise, in degrees.</summary>
    private static float AngleOf(DiceOrientation orientation) => orientation switch
    {
        DiceOrientation.Vertical => 0,
        DiceOrientation.Horizontal => 90,
        DiceOrientation.VerticalReversed => 180,
        DiceOrientation.HorizontalReversed => 270,
        _ => throw new ArgumentException($"Unknow orientation: {orientation}"),
    };

    private void ShowDots()
    {
        _sideA.SetDotSprite(DotOf(DiceSideA));
        _sideB.SetDotSprite(DotOf(DiceSideB));
    }

    /// <summary>
    /// A full set of six has one sprite for each number, so 1 takes index 0 and 6 takes index 5. A
    /// blank half would give -1 and is raised to 0; none of its pips are shown anyway. With any
    /// other count the common sprite is used.
    /// </summary>
    private Sprite? DotOf(int number) => _dotsOverrideSprites.Length == 6 ? _dotsOverrideSprites[Math.Max(number - 1, 0)] : _dotsSprite;

    private void ShowAngle(float angle)
    {
        _angle = angle;
        _content.LocalEulerAngles = new(0, 0, angle);
        _sideA.SetLightDirection(angle);
        _sideB.SetLightDirection(angle);
        ShowLight(angle);
        // The sides turn with the content, so their offset is turned back to point straight down
        // on the screen. At 90 degrees it is (-1, 0) within the tile, which the tile's own turn
        // makes (0, -1). With an offset of 20 the middle layer lies 20 * 0.775 = 15.5 below the
        // face.
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        for (var i = 0; i < _sides.Length; i++)
            _sides[i].Transform.AnchoredPosition = new Vector2(-sin, -cos) * (ShadowOffset * s_sideDepths[i]);
    }
}
