/*
 * Builds the shared body of a style card, to which a derived class adds its own sample. Build
 * makes the face, sample ground, selection outline, corner badges, price row and loading veil,
 * then makes the card tappable and stores the parts in the fields that the setters switch and
 * fill. Build hides only the veil; the outline, badges and price stay active until a setter turns
 * them off.
 */
using System.Numerics;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public abstract partial class StylePreviewView
{
    public const float Width = 312;
    public const float Height = 356;

    /// <summary>From the card's edge to the sample.</summary>
    private const float Inset = 18;
    private const float SampleRadius = 32;
    private const float PriceHeight = 76;
    private const float BadgeSize = 60;
    private const float OutlineWidth = 7;

    /// <summary>
    /// Kept because SetPriceVisible fits it anew: the ground is 356 - 18 - 76 = 262 high above a
    /// price and 356 - 18 - 18 = 320 without one.
    /// </summary>
    private Transform _sample = null!;
    private SceneObject _selectedIndicator = null!;
    /// <summary>
    /// SetSelected switches it along with the outline and SetPinVisible switches it alone, so the
    /// later call decides.
    /// </summary>
    private SceneObject _pin = null!;
    private SceneObject _eliteIndicator = null!;
    private SceneObject _pricePlaceholder = null!;
    private SceneObject _loader = null!;
    private TextLabel _priceLabel = null!;
    private ImageView _priceIcon = null!;

    /// <param name="addSample">Puts the sample on its ground.</param>
    protected static T Build<T>(SceneObject parent, Action<SceneObject, T> addSample) where T : StylePreviewView, new()
    {
        var item = new SceneObject("StylePreview", parent);
        item.Transform.Center(Width, Height);
        item.Add<LayoutElement>(static element => element.PreferredSize = new(Width, Height));
        var face = Kit.Surface(item, Palette.Card, Kit.CardRadius, "Face");
        (face.Shadow, face.CatchesPointer) = (new(Palette.Shadow, 8, 24), true);
        var sample = Kit.Surface(item, Palette.Track.WithAlpha(0.6f), SampleRadius, "Sample").Object;
        sample.Transform.Fill(Inset, Inset, Inset, PriceHeight);
        // Shares the ground's radius, so a sample that fills the ground is cut along the same
        // rounded corners.
        sample.Add<Clip>(static clip => clip.CornerRadius = SampleRadius);

        var outline = Kit.Surface(item, Color.White, Kit.CardRadius, "Selected");
        (outline.Hollow, outline.BorderWidth, outline.BorderColor) = (true, OutlineWidth, Palette.Primary);
        var pin = Badge(item, Icons.Check, Palette.Primary, Palette.OnColor, isRight: true);
        var elite = Badge(item, Icons.StarFilled, Palette.Reward, Palette.OnColor, isRight: false);
        var (price, icon, label) = Price(item);
        var loader = Kit.Surface(item, Palette.Card.WithAlpha(0.7f), Kit.CardRadius, "Loading").Object;
        Kit.Spinner(loader);
        loader.SetActive(false);

        return Kit.Tappable<T>(item, item, view =>
        {
            (view._sample, view._loader) = (sample.Transform, loader);
            (view._selectedIndicator, view._pin, view._eliteIndicator) = (outline.Object, pin, elite);
            (view._pricePlaceholder, view._priceIcon, view._priceLabel) = (price, icon, label);
            // Runs once the fields are set, so the callback can already use the view's setters.
            addSample(sample, view);
        });
    }

    private static SceneObject Badge(SceneObject card, string icon, Color color, Color ink, bool isRight)
    {
        var badge = Kit.Surface(card, color, name: "Badge");
        (badge.BorderWidth, badge.BorderColor) = (5, Palette.Card);
        // Offsets count right and up from the corner, so 14 or -14 across and 14 up push the badge
        // out past the card's edge on its own side.
        badge.Transform.Place(isRight ? Vector2.One : new(0, 1), BadgeSize, BadgeSize, isRight ? 14 : -14, 14);
        Kit.Icon(badge.Object, icon, BadgeSize * 0.6f, ink).Transform.Center(BadgeSize * 0.6f, BadgeSize * 0.6f);
        return badge.Object;
    }

    private static (SceneObject Price, ImageView Icon, TextLabel Label) Price(SceneObject card)
    {
        var price = new SceneObject("Price", card);
        // Lets the row widen from 80 to 312 - 2 * 18 = 276, the width of the sample. The RowLayout
        // fetched below must exist after this call.
        Kit.FitWidth(price, PriceHeight, 80, Width - 2 * Inset, 0);
        price.Transform.Place(new(0.5f, 0), 80, PriceHeight);
        price.Get<RowLayout>()!.Spacing = 10;
        var icon = Kit.Picture(price, 44, 44);
        icon.Image.CatchesPointer = false;
        return (price, icon, Kit.Text(price, string.Empty, face: FontFace.Bold));
    }
}
