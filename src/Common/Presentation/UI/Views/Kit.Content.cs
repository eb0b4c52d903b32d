/*
 * Builds the parts of screens and cards that are not plain buttons, such as headers, pictures, the
 * account card and placeholders for empty lists. Each builder lays out its objects under the given
 * parent and returns either the object or the view that drives it later. Pictures that can be
 * exchanged go through the private Picture, which makes an ImageView that starts out blank, while
 * Drawing and Light load a fixed sprite at once.
 */
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    public const float HeaderHeight = 168;

    /// <summary>A screen's upper edge with its title in the middle; put round buttons at its ends.</summary>
    public static SceneObject Header(SceneObject parent, KitText title)
    {
        var header = new SceneObject("Header", parent);
        header.Transform.Top(HeaderHeight);
        // The 150 left free at both ends keep the title clear of header buttons, which are 96
        // wide.
        Text(header, title, FontSize.Title, FontFace.Bold).Transform.Fill(150, 0, 150);
        return header;
    }

    /// <summary>A round button at an end of a <see cref="Header"/>.</summary>
    /// <param name="side">0 for the left end, 1 for the right one.</param>
    public static RoundButton HeaderButton(SceneObject header, string icon, float side)
    {
        const float size = 96;
        var button = RoundButton(header, icon, size);
        button.Transform.Place(new(side, 0.5f), size, size);
        return button;
    }

    /// <summary>A round picture of a player.</summary>
    public static ImageView Avatar(SceneObject parent, float diameter = 120)
    {
        var item = Item(parent, "Avatar", diameter, diameter);
        var frame = Surface(item, Palette.PrimarySoft, name: "Frame");
        (frame.BorderWidth, frame.BorderColor, frame.Shadow, frame.CatchesPointer) = (diameter * 0.05f, Palette.Card, SmallShadow, true);
        // Lies behind the picture, so it is what one sees until a picture is shown.
        Icon(item, Icons.User, diameter * 0.5f, Palette.Primary);
        var mask = Group(item, "Mask");
        // Leaves the frame's border uncovered. The radius below is half of what remains, which
        // makes the clip a circle: 120 gives an inset of 6, a mask of 108 and a radius of 54.
        var inset = diameter * 0.05f;
        mask.Transform.Fill(inset, inset, inset, inset);
        mask.Add<Clip>(clip => clip.CornerRadius = diameter / 2 - inset);
        // The whole avatar takes the tap, while the image lies inside the mask and is cut to its
        // circle.
        return Picture(item, mask);
    }

    /// <summary>A picture from a path or an address; nothing is drawn while there is none.</summary>
    public static ImageView Picture(SceneObject parent, float width, float height)
    {
        var item = Item(parent, "Picture", width, height);
        return Picture(item, item);
    }

    /// <summary>A picture that comes with the game and stays.</summary>
    public static Image Drawing(SceneObject parent, string path, float size)
    {
        var drawing = new SceneObject("Drawing", parent);
        drawing.Transform.Center(size, size);
        // Does not catch the pointer, so the drawing takes no taps from what lies beneath it.
        return drawing.Add<Image>(image => (image.Sprite, image.PreserveAspect, image.CatchesPointer) = (Resources.Load<Sprite>(path), true, false));
    }

    /// <summary>Rays that open behind something won, turn a little and come to rest.</summary>
    public static SceneObject Light(SceneObject parent, float size, float delay)
    {
        var light = new SceneObject("Light", parent);
        light.Transform.Center(size, size);
        light.Add<Image>(static image => (image.Sprite, image.Color, image.CatchesPointer) =
            (Resources.Load<Sprite>("Images/Rays"), Palette.Reward.WithAlpha(0.34f), false));
        // Only the growth waits for the delay. It starts from zero scale and overshoots before it
        // settles at full size.
        light.Add<ScaleAnimation>(animation =>
        {
            (animation.Target, animation.PlayOnAwake, animation.StartDelay, animation.AnimationCurve) = (light.Transform, true, delay, Curve.Overshoot(0.5f));
            animation.AnimationParams = new() { OverrideStartScale = true, StartScale = Vector3.Zero, EndScale = Vector3.One };
        });
        // Has no delay, so after a longer wait the rays open in the middle of their turn. Easing
        // out over 6 lets them slow down until they rest at -70 degrees.
        light.Add<RotationAnimation>(animation =>
        {
            (animation.Target, animation.PlayOnAwake, animation.AnimationCurve) = (light.Transform, true, Curve.EaseOut(6));
            animation.AnimationParams = new() { OverrideStartRotation = true, EndRotation = new(0, 0, -70) };
        });
        return light;
    }

    /// <summary>The account card of the settings.</summary>
    public static UserCardView UserCard(SceneObject parent, KitText logout, KitText safe, KitText danger, KitText hint)
    {
        var card = RowsCard(parent);
        card.Transform.Center(ContentWidth, 230);
        var account = Item(card, "Account", ContentWidth, 206);
        var avatar = Avatar(account, 140);
        avatar.Transform.Place(new(0, 0.5f), 140, 140, RowInset);
        var name = Text(account, "", FontSize.Button, FontFace.Medium, align: HorizontalAlign.Left);
        // The account's lines are stacked by hand within its 206: the name from 36 to 96, the line
        // from 105 to 107, and the status from 114 to 198. The 216 on the left clear the avatar,
        // the 290 on the right the logout button.
        name.Transform.Top(60, 36, 216, 290);
        var line = Surface(account, Palette.Line, 0, "Line").Object;
        line.Transform.Top(2, 105, 216, 290);
        var isSafe = Status(account, safe, Icons.Check, Palette.Done, Palette.DoneInk, 290);
        // Shares its place with the safe status, so only one of the two can be readable at a time.
        // This one runs on to RowInset, through the space that the other leaves to the button.
        var isInDanger = Status(account, danger, Icons.Warning, Palette.Reward, Palette.MutedInk, RowInset);
        var button = SmallButton(account, logout, Palette.Primary);
        button.Transform.Place(new(1, 0.5f), 180, 76, -RowInset);
        // An item of its own, so that the view can treat the hint separately from the account
        // above it.
        var link = Item(card, "Link", ContentWidth, 100);
        Paragraph(link, hint, FontSize.Caption, HorizontalAlign.Left).Transform.Fill(RowInset, 0, RowInset, 16);
        return card.Add<UserCardView>(view =>
        {
            (view.BtnLogout, view.UserAvatar, view.UserName) = (button, avatar, name);
            (view.IndicatorDataInDanger, view.IndicatorDataInSafe) = (isInDanger, isSafe);
            (view.HintLinkSocialAccount, view.Line) = (link, line);
        });
    }

    /// <summary>A small label on a card.</summary>
    public static CardLabelView Label(SceneObject parent, KitText text)
    {
        var background = Surface(parent, Palette.DoneSoft, name: "Label");
        var label = Text(background.Object, text, FontSize.Caption, FontFace.Medium);
        FitWidth(background.Object, 60, 120, ContentWidth, 28);
        return background.Object.Add<CardLabelView>(view => (view.Background, view.Text) = (background, label));
    }

    /// <summary>What a list shows while it has nothing to list.</summary>
    public static StubView Stub(SceneObject parent, string icon, KitText message)
    {
        var item = Item(parent, "Stub", ContentWidth, 420);
        // The fades act on this inner group and not on the item that carries the StubView.
        var content = Group(item, "Content");
        var circle = Surface(content, Palette.PrimarySoft, name: "Circle");
        circle.Transform.Place(new(0.5f, 1), 200, 200, 0, -30);
        var picture = Icon(circle.Object, icon, 96, Palette.Primary);
        var text = Paragraph(content, message);
        text.Transform.Bottom(150, 0, 80, 80);
        var (enter, exit) = FadeTransition(content);
        content.Add<EmptyView>(view => view.Content = [picture]);
        return item.Add<StubView>(view =>
        {
            (view.Content, view.Message, view.EnterAnimation, view.ExitAnimation) = (content, text.Object.Get<LocalizedText>()!, enter, exit);
            // Set after the content and both animations are in place.
            view.IsVisible = true;
        });
    }

    /// <summary>Counts down to a moment.</summary>
    public static TimerView Timer(SceneObject parent, StringId endText, float size = FontSize.Caption)
    {
        // The height follows the font: a size of 30 gives 42, and the text may shrink to 15 to fit
        // the width of 320.
        var item = Item(parent, "Timer", 320, size * 1.4f);
        var label = item.Add<TextLabel>(label => (label.FontSize, label.MinFontSize, label.Face, label.Color) = (size, size / 2, FontFace.Medium, Palette.MutedInk));
        return item.Add<TimerView>(view => (view.Text, view.EndString) = (label, endText));
    }

    /// <summary>
    /// Separates what is tapped from what holds the image: an avatar passes its mask as the holder,
    /// a plain picture the same object twice.
    /// </summary>
    private static ImageView Picture(SceneObject item, SceneObject parent)
    {
        // Disabled because it has no sprite yet; ImageView enables it as soon as it has one to
        // show.
        var image = new SceneObject("Image", parent).Add<Image>(image => (image.PreserveAspect, image.Enabled) = (true, false));
        return Tappable<ImageView>(item, item, view => view.Image = image);
    }

    private static SceneObject Status(SceneObject card, KitText text, string icon, Color iconColor, Color color, float roomAtEnd)
    {
        var status = Group(card, "Status");
        status.Transform.Top(84, 114, 216, roomAtEnd);
        Icon(status, icon, 34, iconColor).Transform.Place(new(0, 0.5f), 34, 34);
        var label = Text(status, text, FontSize.Caption, color: color, align: HorizontalAlign.Left);
        // Starts 48 from the left, which leaves 14 between the icon of 34 and the text.
        label.Transform.Fill(48);
        label.Wrap = true;
        return status;
    }
}
