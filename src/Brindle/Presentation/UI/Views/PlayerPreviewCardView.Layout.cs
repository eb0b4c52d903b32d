using System.Numerics;
using Kestrova.Common.Presentation.UI.Views.Game;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public sealed partial class PlayerPreviewCardView
{
    public const float Width = 444;
    public const float Height = 732;

    /// <summary>The card without the styles.</summary>
    public const float ShortHeight = 372;

    private const float AvatarSize = 212;
    private const float AvatarTop = 52;
    private const float FlagSize = 60;
    private const float PreviewWidth = 172;
    private const float PreviewHeight = 268;
    private const float PreviewBottom = 44;
    private const float PreviewRadius = 36;

    private Panel _face = null!;
    private SceneObject _player = null!;
    private SceneObject _nobody = null!;
    private AvatarView _playerAvatar = null!;
    private CountryView _playerCountry = null!;
    private TextLabel _playerName = null!;
    /// <summary>
    /// Null on a card built without styles, like the cloth preview below; the style setters then do
    /// nothing.
    /// </summary>
    private DiceView? _diceStylePreview;
    private ClothPreviewView? _applicationStylePreview;

    /// <summary>Where the picture of an absent player would be: the place for whatever shows that somebody is awaited.</summary>
    public SceneObject EmptyAvatarPlace { get; private set; } = null!;

    /// <param name="nobody">What stands in the place of an absent player's name.</param>
    /// <param name="withStyles">Whether it also shows the player's tiles and colours, and is as high as that takes.</param>
    public static PlayerPreviewCardView Build(SceneObject parent, KitText nobody, bool withStyles = true)
    {
        var height = withStyles ? Height : ShortHeight;
        var item = new SceneObject("PlayerPreviewCard", parent);
        item.Transform.Center(Width, height);
        // Gives a surrounding layout the same size as the transform has, so the two must change
        // together.
        item.Add<LayoutElement>(element => element.PreferredSize = new(Width, height));
        var face = Kit.Surface(item, Palette.Card, Kit.CardRadius, "Face");
        (face.Shadow, face.CatchesPointer) = (new(Palette.Shadow, 8, 28), true);

        var player = new SceneObject("Player", item);
        var avatar = AvatarView.Build(player, AvatarSize); // the card is one button
        // Takes 52 to 264 from the top. Name then starts at 264 + 18 = 282 and ends at 346, which
        // leaves 26 below it on the short card of 372.
        avatar.Transform.Place(new(0.5f, 1), AvatarSize, AvatarSize, 0, -AvatarTop);
        var country = CountryView.Build(avatar.Object, FlagSize);
        country.Transform.Place(new(1, 0), FlagSize, FlagSize, -8, 8);
        var name = Name(player, string.Empty, Palette.Ink, FontFace.Bold);
        var empty = new SceneObject("Nobody", item);
        var emptyAvatar = EmptyAvatar(empty);
        Name(empty, nobody, Palette.MutedInk, FontFace.Medium);

        var view = Kit.Tappable<PlayerPreviewCardView>(item, item, view =>
        {
            view.SelfButton!.PressedScale = 0.98f;
            (view._face, view._player, view._nobody, view.EmptyAvatarPlace) = (face, player, empty, emptyAvatar);
            (view._playerAvatar, view._playerCountry, view._playerName) = (avatar, country, name);
            if (withStyles)
                (view._diceStylePreview, view._applicationStylePreview) = (DicePreview(player), ColorsPreview(player));
        });
        // The frames belong to "Nobody" and the real previews to "Player", so they trade places
        // along with the rest of the card.
        if (withStyles)
        {
            Placeholder(empty, isLeft: true);
            Placeholder(empty, isLeft: false);
        }

        // Must come after the fields are set, since SetEmpty uses the face and both halves. It
        // also takes back the CatchesPointer given to the face above, so an empty card's face does
        // not catch taps.
        view.SetEmpty(true);
        return view;
    }

    /// <summary>
    /// Serves both the player's name and the text for nobody, which keeps the two on the same line.
    /// </summary>
    private static TextLabel Name(SceneObject card, KitText text, Color color, FontFace face)
    {
        var name = Kit.Text(card, text, Kit.FontSize.Button, face, color);
        name.Transform.Top(64, AvatarTop + AvatarSize + 18, 28, 28);
        return name;
    }

    /// <summary>
    /// Matches the avatar's size and position. The returned object becomes EmptyAvatarPlace, so
    /// whatever is put into it is shown and hidden together with "Nobody".
    /// </summary>
    private static SceneObject EmptyAvatar(SceneObject card)
    {
        var place = new SceneObject("EmptyAvatar", card);
        place.Transform.Place(new(0.5f, 1), AvatarSize, AvatarSize, 0, -AvatarTop);
        var circle = Kit.Surface(place, Palette.PrimarySoft, name: "Circle");
        circle.Transform.Center(AvatarSize * 0.62f, AvatarSize * 0.62f);
        Kit.Icon(circle.Object, Icons.User, AvatarSize * 0.32f, Palette.Primary).Transform.Center(AvatarSize * 0.32f, AvatarSize * 0.32f);
        return place;
    }

    private static DiceView DicePreview(SceneObject card)
    {
        var ground = Kit.Surface(card, Palette.Track, PreviewRadius, "DiceStyle");
        PlacePreview(ground.Transform, isLeft: true);
        var dice = DiceView.Build(ground.Object);
        const float scale = 0.47f;
        // Shrinks the finished dice view as a whole instead of laying it out anew; depth stays at
        // 1.
        dice.Transform.LocalScale = new(scale, scale, 1);
        dice.SetDice(3, 5);
        return dice;
    }

    private static ClothPreviewView ColorsPreview(SceneObject card)
    {
        var place = new SceneObject("ApplicationStyle", card);
        PlacePreview(place.Transform, isLeft: false);
        return ClothPreviewView.Build(place, PreviewRadius);
    }

    private static void Placeholder(SceneObject card, bool isLeft)
    {
        var place = Kit.Surface(card, Color.White, PreviewRadius, "Placeholder");
        (place.Hollow, place.BorderWidth, place.BorderColor) = (true, 4, Palette.CardLip);
        PlacePreview(place.Transform, isLeft);
    }

    /// <summary>
    /// Places a preview or its frame on one side of the card's middle. The centre is 172 / 2 + 10 =
    /// 96 away, so the pair has a gap of 20 between them and 222 - 182 = 40 to the card's edges.
    /// With 44 below and a height of 268 they begin 420 from the top of the full card, clear of the
    /// name that ends at 346.
    /// </summary>
    private static void PlacePreview(Transform preview, bool isLeft) =>
        preview.Place(new Vector2(0.5f, 0), PreviewWidth, PreviewHeight, (isLeft ? -1 : 1) * (PreviewWidth / 2 + 10), PreviewBottom);
}
