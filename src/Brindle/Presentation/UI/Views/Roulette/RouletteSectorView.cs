/*
 * Draws a sector as a partly filled disc and animates its size, place and colours. Build makes a
 * disc, a fainter one over it as light, and a label on a placeholder of its own; with a fill of 0
 * nothing of the discs shows until SetSize is called. Size and colour run as two separate
 * routines, so they may overlap, while a new call of the same kind stops the one before and goes
 * on from the values reached.
 */
using System.Numerics;
using Kestrova.Core.Extentions;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views.Roulette;

/// <summary>One sector of the wheel with its multiplier.</summary>
public sealed class RouletteSectorView : View
{
    private const float ColorSeconds = 0.24f;
    private const float SizeSeconds = 0.64f;
    private const float LabelInset = 44;
    private const float LabelHeight = 84;

    private static readonly Sprite s_disc = Sprite.Ring(100, 50);

    private Image _light = null!;
    private Image _sectorImage = null!;
    private SceneObject _valuePlaceholder = null!;
    private TextLabel _coefficientText = null!;
    private Routine? _coloring;
    /// <summary>
    /// Shared by SetSize and DisableSector, which both change the fill and so must not run at once.
    /// </summary>
    private Routine? _sizing;

    /// <summary>How much of the whole circle it covers.</summary>
    public float Fill => _sectorImage.FillAmount;

    public string Coefficient => _coefficientText.Text;

    /// <summary>As large as the wheel, with the sector beginning on the left and reaching upward.</summary>
    public static RouletteSectorView Build(SceneObject parent)
    {
        var sector = new SceneObject("Sector", parent);
        var image = BuildDisc(sector, Color.White);
        var light = BuildDisc(sector, Color.White.WithAlpha(0.28f));
        light.Object.SetActive(false);
        // Carries the label so that it can be turned on its own. The label hangs at the top, and a
        // turn of the placeholder brings it round to the middle of the sector: for a fill of 0.25,
        // which reaches from the left to the top, that is 45 degrees.
        var placeholder = new SceneObject("ValuePlaceholder", sector);
        var text = Kit.Text(placeholder, string.Empty, 68, FontFace.Bold);
        text.Transform.Place(new(0.5f, 1), 170, LabelHeight, 0, -LabelInset);
        return sector.Add<RouletteSectorView>(view =>
            (view._sectorImage, view._light, view._valuePlaceholder, view._coefficientText) = (image, light, placeholder, text));
    }

    public void SetLightEnabled(bool enabled) => _light.Object.SetActive(enabled);

    public void SetCoefficient(string coefficient) => _coefficientText.Text = coefficient;

    /// <summary>Gives its place to others.</summary>
    public void DisableSector()
    {
        _valuePlaceholder.SetActive(false);
        StopContinuesAction(_sizing);
        var fill = Fill;
        _sizing = StartContinuesAction(
            SizeSeconds, 0, progress => SetFill(float.Lerp(fill, 0.5f, progress.InterpolateAccelerateDeccelerate())), () => Object.SetActive(false));
    }

    /// <summary>
    /// Moves fill, sector and label together at an even pace from where they are now. Angles are
    /// blended as plain numbers: halfway from 350 to 10 is 180, so the caller has to choose end
    /// angles that give the turn it wants. It does not switch the number or the object on again
    /// after DisableSector.
    /// </summary>
    public void SetSize(float endFillSector, Vector3 endRotationSector, Vector3 endRotationText)
    {
        StopContinuesAction(_sizing);
        var (fill, sector, text) = (Fill, Transform.LocalEulerAngles, _valuePlaceholder.Transform.LocalEulerAngles);
        _sizing = StartContinuesAction(SizeSeconds, 0, progress =>
        {
            SetFill(float.Lerp(fill, endFillSector, progress));
            Transform.LocalEulerAngles = Vector3.Lerp(sector, endRotationSector, progress);
            _valuePlaceholder.Transform.LocalEulerAngles = Vector3.Lerp(text, endRotationText, progress);
        });
    }

    public void SetColor(Color sectorColor, Color textColor)
    {
        StopContinuesAction(_coloring);
        // Taken before the routine starts, so a change of colour that interrupts another begins at
        // the shade reached and does not jump.
        var (sector, text) = (_sectorImage.Color, _coefficientText.Color);
        _coloring = StartContinuesAction(ColorSeconds, 0, progress =>
        {
            var share = progress.InterpolateAccelerateDeccelerate();
            _sectorImage.Color = Color.Lerp(sector, sectorColor, share);
            _coefficientText.Color = Color.Lerp(text, textColor, share);
        });
    }

    /// <summary>A disc is filled from the top clockwise, but a sector begins on the left.</summary>
    private static Image BuildDisc(SceneObject sector, Color color)
    {
        var disc = new SceneObject("Disc", sector);
        // A quarter turn anticlockwise brings the start of the fill from the top to the left. The
        // disc alone is turned, so the label keeps its own upright angle.
        disc.Transform.LocalEulerAngles = new(0, 0, 90);
        return disc.Add<Image>(image =>
        {
            (image.Sprite, image.Type, image.FillAmount) = (s_disc, ImageType.Filled, 0);
            (image.Color, image.CatchesPointer) = (color, false);
        });
    }

    /// <summary>
    /// Keeps the light exactly as large as the sector, even while it is switched off, so it fits
    /// whenever it is enabled.
    /// </summary>
    private void SetFill(float fill) => (_sectorImage.FillAmount, _light.FillAmount) = (fill, fill);
}
