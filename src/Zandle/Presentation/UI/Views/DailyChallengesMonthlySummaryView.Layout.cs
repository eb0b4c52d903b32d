/*
 * Builds a month's card: a tile with the cup, the progress bar and its text, and the month's name
 * beneath. ShowWon switches the tile between its two looks and is called from SetInteractable.
 * WonGround, NotWon and Picture are also open to other views, and the award tiles take their
 * ground and picture from here.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class DailyChallengesMonthlySummaryView
{
    /// <summary>
    /// The year's grid uses this as the height of its cells, so a change here changes the rows
    /// there.
    /// </summary>
    public const float Height = 364;

    private const float Inset = 12;
    private const float TileHeight = 268;
    /// <summary>
    /// The card's radius less the inset, so the tile's corners run parallel to the card's.
    /// </summary>
    private const float TileRadius = Kit.CardRadius - Inset;

    public static Template<DailyChallengesMonthlySummaryView> Template { get; } = new(static parent =>
    {
        var card = Kit.Card(parent);
        var tile = new SceneObject("Tile", card);
        tile.Transform.Top(TileHeight, Inset, Inset, Inset);
        var ground = Kit.Surface(tile, Color.Clear, TileRadius, "Ground");
        var cup = Picture(tile);
        var bar = Kit.Bar(tile, 130);
        bar.Transform.Place(new(0, 0), 130, 20, 24, 30);
        var progress = Kit.Text(tile, string.Empty, Kit.FontSize.Caption, FontFace.Medium, Palette.MutedInk, HorizontalAlign.Right);
        progress.Transform.Place(new(1, 0), 100, 44, -24, 18);
        var month = Kit.Text(card, string.Empty, Kit.FontSize.Body, FontFace.Medium);
        // The name gets what the tile leaves of the card: 364 - 268 - 12 = 84.
        month.Transform.Bottom(Height - TileHeight - Inset, 0, 16, 16);
        return Kit.Tappable<DailyChallengesMonthlySummaryView>(card, card, view =>
        {
            (view._cup, view._month, view._progress, view._progressBar, view._ground) = (cup, month, progress, bar, ground);
            (view.CupInteractableColor, view.CupDisabledColor) = (Color.White, NotWon);
            view.DisabledLook = null; // what is not won yet fades alone, its progress stays legible
        });
    });

    /// <summary>Lies behind whatever the player has won.</summary>
    internal static Color WonGround => Palette.RewardSoft.WithAlpha(0.45f);

    /// <summary>Tints the picture of what the player may still win.</summary>
    internal static Color NotWon => Color.White.WithAlpha(0.36f);

    /// <summary>A picture that leaves taps to what it lies on.</summary>
    internal static ImageView Picture(SceneObject parent)
    {
        var picture = new SceneObject("Picture", parent);
        // Starts disabled, so the image draws nothing while it has no picture.
        var image = picture.Add<Image>(static image => (image.PreserveAspect, image.CatchesPointer, image.Enabled) = (true, false, false));
        return picture.Add<ImageView>(view => view.Image = image);
    }

    private void ShowWon(bool isWon)
    {
        _ground.Color = isWon ? WonGround : Palette.Background.Evaluate(0.5f);
        var size = isWon ? 204 : 164;
        // Without a win the cup is smaller and sits 30 higher, which leaves room for the bar and
        // the count at the tile's lower edge.
        _cup.Transform.Center(size, size, 0, isWon ? 0 : 30);
    }
}
