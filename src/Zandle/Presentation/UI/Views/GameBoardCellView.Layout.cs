/*
 * Builds a cell from a tile for the state's colour, a tile for flashes, a hidden crystal and the
 * digit, and gives the view its parts, colours and durations. Digit size and corner radius follow
 * the cell's width whenever its rect changes. The touch mark is made at the first touch that needs
 * it and fades apart from the other animations.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class GameBoardCellView
{
    private const float TileInset = 4;
    /// <summary>
    /// A share of the width: 112 * 0.17 is about 19, the radius that Tile starts with.
    /// </summary>
    private const float TileRounding = 0.17f;
    /// <summary>
    /// Also a share of the width: 112 * 0.58 = 64.96 rounds to 65, the size set in Build.
    /// </summary>
    private const float DigitSize = 0.58f;
    private const float TouchSeconds = 0.5f;

    private static readonly ViewStateProperties s_default = new(Palette.Ink, Palette.Card.WithAlpha(0), 0.12f);
    private static readonly ViewStateProperties s_dead = new(Palette.FaintInk, Palette.Card.WithAlpha(0), 0.2f);
    // At once: the digit answers in the frame of the touch.
    private static readonly ViewStateProperties s_selected = new(Palette.OnColor, Palette.Primary, 0);
    private static readonly ViewStateProperties s_hinted = new(Palette.Ink, Palette.RewardSoft, 0.18f);

    private Panel? _touch;
    private Routine? _touchFade;

    public static Template<GameBoardCellView> Template { get; } = new(Build);

    public static GameBoardCellView Build(SceneObject parent)
    {
        var cell = new SceneObject("Cell", parent);
        cell.Transform.Place(new(0, 1), 112, 112);
        var group = cell.Add<CanvasGroup>();
        var background = Tile(cell, "Background");
        var foreground = Tile(cell, "Foreground");
        var crystal = Crystal(cell);
        // The digit catches the pointer for the cell; tiles and crystal let it through.
        var number = new SceneObject("Number", cell).Add<TextLabel>(static label =>
            (label.Face, label.FontSize, label.CatchesPointer) = (FontFace.Medium, 65, true));
        return cell.Add<GameBoardCellView>(view =>
        {
            (view._canvasGroup, view._background, view._foreground) = (group, background, foreground);
            (view._number, view._journeyCrystalIcon) = (number, crystal);
            (view._defaultState, view._deadState, view._selectedState, view._hintedState) = (s_default, s_dead, s_selected, s_hinted);
            view._foregroundColor = Palette.Primary.WithAlpha(0.16f);
            view._copyAnimationDuration = 0.3f;
            view._obstructingAnimationDuration = 0.32f;
            view._obstructingShakeVector = new(14, 0);
            view._enterAnimationDuration = 0.24f;
            view._exitAnimationDuration = 0.2f;
            view._isInteractable = true;
            view.ManualEnvironmentHandling = true;
        });
    }

    protected override void OnRectChanged()
    {
        var size = Transform.Width;
        _number.FontSize = MathF.Round(size * DigitSize);
        // Going through the children also reaches the touch mark once it exists; those without a
        // panel are skipped.
        foreach (var tile in Object.Children)
        {
            if (tile.Get<Panel>() is { } panel)
                panel.CornerRadius = size * TileRounding;
        }
    }

    private static Panel Tile(SceneObject cell, string name)
    {
        var tile = new SceneObject(name, cell);
        tile.Transform.Fill(TileInset, TileInset, TileInset, TileInset);
        return tile.Add<Panel>(static panel => (panel.CornerRadius, panel.Color, panel.CatchesPointer) = (19, Color.White.WithAlpha(0), false));
    }

    private static ImageView Crystal(SceneObject cell)
    {
        // The anchors span 34% of each side near the upper right corner, so the icon grows with
        // the cell.
        var icon = new SceneObject("Crystal", cell);
        (icon.Transform.AnchorMin, icon.Transform.AnchorMax) = (new(0.645f, 0.645f), new(0.985f, 0.985f));
        icon.SetActive(false);
        var image = icon.Add<Image>(static image => (image.PreserveAspect, image.CatchesPointer) = (true, false));
        return icon.Add<ImageView>(view => (view.Image, view.ManualEnvironmentHandling) = (image, true));
    }

    /// <summary>A soft mark under the digit while the board is still busy with earlier moves, so that no touch goes unanswered.</summary>
    private void ShowTouch()
    {
        if (_touch is null)
        {
            _touch = Tile(Object, "Touch");
            // The rect may have changed before this tile existed, and Tile's fixed 19 suits only a
            // width of 112.
            _touch.CornerRadius = Transform.Width * TileRounding;
            // Lowest of the children, so the digit and a coloured background stay above it.
            _touch.Object.SetSiblingIndex(0);
        }

        // A new touch starts over; the old fade would go on writing the same colour.
        StopContinuesAction(_touchFade);
        _touch.Color = Palette.PrimarySoft;
        // The square keeps the mark strong at first: halfway through, its alpha is still 0.75.
        _touchFade = StartContinuesAction(TouchSeconds, 0, progress => _touch.Color = Palette.PrimarySoft.WithAlpha(1 - progress * progress));
    }
}
