/*
 * Builds the result card from top to bottom: the final score, two tiles for score and multiplier,
 * a row of three details and a footer. Build creates the whole tree, then makes the card one
 * tappable area and stores the sections in the view's fields. Strip sets the vertical place of a
 * band, and Column divides a band into equal columns.
 */
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class GameResultCardView
{
    /// <summary>
    /// Build fills its parent and does not apply this, so the parent must be given the height. The
    /// bands rely on it: the details end at 456 + 126 = 582 and the footer begins at 744 - 124 =
    /// 620.
    /// </summary>
    public const float Height = 744;

    private const float Inset = 48;
    /// <summary>
    /// The final score's strip ends at 36 + 222 = 258, which leaves 14 above the tiles; they end at
    /// 272 + 150 = 422, 34 above the details. Change one of these and the ones below must move too.
    /// </summary>
    private const float TileTop = 272;
    private const float TileHeight = 150;
    private const float RowTop = 456;
    private const float RowHeight = 126;
    private const float FooterHeight = 124;
    private const float FinalScoreSize = 150;

    private SceneObject _multiplication = null!;
    private GameResultStatsSectionView _gameScore = null!;
    private GameResultStatsSectionView _scoreMultiplier = null!;
    private GameResultStatsSectionView _finalScore = null!;
    private GameResultStatsSectionView _totalRounds = null!;
    private GameResultStatsSectionView _wonRounds = null!;
    private GameResultStatsSectionView _gameDuration = null!;

    /// <summary>Fills its parent.</summary>
    public static GameResultCardView Build(SceneObject parent)
    {
        var item = new SceneObject("ResultCard", parent);
        // Created before the card, so it is the earlier child; its shadow of 70 spreads beyond the
        // card's edge as a glow.
        var light = Kit.Surface(item, Palette.Reward, 56, "Light");
        light.Shadow = new(Palette.Reward, 0, 70);
        var card = Kit.Card(item, 56);

        var final = Strip(card, "FinalScore", 36, 222);
        var finalScore = GameResultStatsSectionView.Build(
            final, StringId.FinalScoreTitle, FinalScoreSize, Kit.FontSize.Body, Palette.Primary, Palette.MutedInk, valueShare: 0.72f);
        var tiles = Strip(card, "Tiles", TileTop, TileHeight);
        var gameScore = Tile(tiles, 0, StringId.TableGameScoreTitle, Palette.Line.WithAlpha(0.55f), Palette.Ink, Palette.MutedInk);
        var multiplier = Tile(tiles, 1, StringId.TableMultiplierTitle, Palette.RewardSoft, Palette.RewardInk, Palette.RewardInk);

        var row = Strip(card, "Details", RowTop, RowHeight);
        var rounds = Detail(row, 0, StringId.TableRoundsTitle, Icons.Restart);
        var won = Detail(row, 1, StringId.TableWonTitle, Icons.Trophy);
        var duration = Detail(row, 2, StringId.TableTimeTitle, Icons.Clock);

        var footer = new SceneObject("Footer", card);
        footer.Transform.Bottom(FooterHeight, 0, Inset, Inset);
        Kit.Surface(footer, Palette.Line, 0, "Line").Transform.Top(3);
        // Looks like a link but has no click handler of its own; a tap here is a tap on the card.
        var link = new SceneObject("AllRounds", footer);
        link.Add<RowLayout>(static layout => layout.Spacing = 12);
        Kit.Text(link, StringId.TableAllRoundsButton, Kit.FontSize.Body, FontFace.Medium, Palette.Primary);
        Kit.Icon(link, Icons.ChevronRight, 36, Palette.Primary);

        return Kit.Tappable<GameResultCardView>(item, item, view =>
        {
            view.SelfButton!.PressedScale = 0.98f;
            view.Light = light.Object.Add<GradientEffect>();
            (view._finalScore, view._gameScore, view._scoreMultiplier) = (finalScore, gameScore, multiplier);
            // The strip that holds both tiles, so switching it shows or hides score and multiplier
            // together.
            view._multiplication = tiles;
            (view._totalRounds, view._wonRounds, view._gameDuration) = (rounds, won, duration);
        });
    }

    private static SceneObject Strip(SceneObject card, string name, float top, float height)
    {
        var strip = new SceneObject(name, card);
        strip.Transform.Top(height, top, Inset, Inset);
        return strip;
    }

    private static GameResultStatsSectionView Tile(SceneObject strip, int column, KitText title, Color ground, Color valueColor, Color titleColor)
    {
        var tile = Kit.Surface(strip, ground, 32, "Tile").Object;
        Column(tile.Transform, column, 2, 16);
        return GameResultStatsSectionView.Build(tile, title, Kit.FontSize.Title, Kit.FontSize.Caption, valueColor, titleColor, valueShare: 0.64f);
    }

    private static GameResultStatsSectionView Detail(SceneObject strip, int column, KitText title, string icon)
    {
        var place = new SceneObject("Detail", strip);
        Column(place.Transform, column, 3, 0);
        // The line stands on a column's left edge, so the first has none and three columns get two
        // lines.
        if (column > 0)
            Kit.Surface(place, Palette.Line, 0, "Line").Transform.Place(new(0, 0.5f), 3, 100);
        return GameResultStatsSectionView.Build(
            place, title, Kit.FontSize.Button, Kit.FontSize.Caption, Palette.Ink, Palette.MutedInk, icon: icon);
    }

    /// <summary>
    /// Columns count from 0. The gap narrows each of them, and the shift then pushes the outer ones
    /// back to the strip's edges.
    /// </summary>
    private static void Column(Transform place, int column, int count, float gap)
    {
        // Comes first, as the anchors, size and position set below replace what it sets.
        place.Fill();
        (place.AnchorMin, place.AnchorMax) = (new((float)column / count, 0), new((column + 1f) / count, 1));
        place.SizeDelta = new(-gap, 0);
        // For two columns and a gap of 16 the shifts are -8 and 8, and the middle one of three
        // gets 0. Math.Max keeps a single column from dividing by zero; its shift is 0.
        place.AnchoredPosition = new((column * 2 - count + 1) * gap / 2 / Math.Max(count - 1, 1), 0);
    }
}
