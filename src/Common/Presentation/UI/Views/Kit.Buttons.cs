/*
 * Builds the buttons of the game's screens in code. A builder creates an item of fixed or fitted
 * size, puts surfaces, icon and label into it, and ends in Tappable, which adds the engine's
 * button, the fading group and the view class that callers work with. The large capsules share
 * Capsule, and the round game buttons share Hint with its three badges. Graphics have to exist
 * before Tappable runs, because its callback hands them to the view.
 */
using System.Numerics;
using Kestrova.Common.Presentation.UI.Views.Oxlen;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    private const float ButtonWidth = 800;
    private const float ButtonHeight = 150;

    /// <summary>The one thing that a screen invites to.</summary>
    public static PositiveButton PrimaryButton(SceneObject parent, KitText text, string? icon = null) =>
        Capsule<PositiveButton>(parent, text, icon, Palette.PrimaryGradient, Palette.PrimaryLip, Palette.OnColor);

    /// <summary>The white button beside the primary one.</summary>
    public static RegularButton SecondaryButton(SceneObject parent, KitText text, string? icon = null) =>
        Capsule<RegularButton>(parent, text, icon, new(Palette.Card, Palette.Card), Palette.CardLip, Palette.Primary);

    /// <summary>A white button for what cannot be undone.</summary>
    public static NegativeButton DangerButton(SceneObject parent, KitText text, string? icon = null) =>
        Capsule<NegativeButton>(parent, text, icon, new(Palette.Card, Palette.Card), Palette.CardLip, Palette.Danger);

    /// <summary>A quiet way out: nothing but its text.</summary>
    public static RegularButton TextButton(SceneObject parent, KitText text)
    {
        var item = Item(parent, "TextButton", ButtonWidth, 110);
        // Invisible, yet it catches the pointer over the whole 800 by 110 area, so a tap beside
        // the letters counts too.
        Surface(item, Color.Clear).CatchesPointer = true;
        var label = Text(item, text, FontSize.Button, FontFace.Medium, Palette.Primary);
        label.Transform.Fill(40, 0, 40);
        return Tappable<RegularButton>(item, item, view =>
        {
            (view.LocalizedText, view.ContentGraphics) = (label.Object.Get<LocalizedText>(), [label]);
            view.ButtonColors.ContentColor = Palette.Primary;
        });
    }

    /// <summary>A small capsule in one plain colour, as on cards.</summary>
    public static Oxlen.RegularButton SmallButton(SceneObject parent, KitText text, Color color)
    {
        var face = Surface(parent, Color.White, name: "SmallButton");
        face.CatchesPointer = true;
        var item = face.Object;
        var label = Text(item, text, 34, FontFace.Medium, Palette.OnColor);
        FitWidth(item, 76, 180, 420, 36);
        return Tappable<Oxlen.RegularButton>(item, item, view =>
        {
            (view.Text, view.TextColor) = (label, Palette.OnColor);
            (view.Background, view.BackgroundColor) = (face.Object.Add<GradientEffect>(), new(color, color));
        });
    }

    /// <summary>A white circle with an icon, as in the corners of a screen.</summary>
    public static RoundButton RoundButton(SceneObject parent, string icon, float diameter = 104)
    {
        var item = Item(parent, "RoundButton", diameter, diameter);
        var face = Surface(item, Color.White);
        (face.Shadow, face.CatchesPointer) = (SmallShadow, true);
        // Sizes follow the diameter: the default of 104 gives an icon of about 54, and a header's
        // button of 96 one of about 50.
        var picture = Icon(item, icon, diameter * 0.52f, Palette.Ink);
        return Tappable<RoundButton>(item, item, view => (view.Icon, view.Background) = (picture, face.Object.Add<GradientEffect>()));
    }

    /// <summary>A hint of the game screen with its badges.</summary>
    public static GameHintButton HintButton(SceneObject parent, string icon, float diameter = 144)
    {
        var item = Item(parent, "HintButton", diameter, diameter);
        var face = Surface(item, Palette.Card);
        (face.Shadow, face.CatchesPointer) = (SmallShadow, true);
        var picture = Icon(item, icon, diameter * 0.52f, Palette.Ink);
        // The item's own ink colour stands for available, and the same ink at 0.3 opacity for
        // unavailable.
        return Hint(item, picture, Palette.Ink, Palette.Ink.WithAlpha(0.3f));
    }

    /// <summary>The large button in the middle of the hints, which adds numbers.</summary>
    public static GameHintButton AddNumbersButton(SceneObject parent, float diameter = 184)
    {
        var item = Item(parent, "AddNumbersButton", diameter, diameter);
        var face = Surface(item, Color.White);
        (face.Gradient, face.Shadow, face.CatchesPointer) = (Palette.PrimaryGradient, new(Palette.Primary.WithAlpha(0.35f), 12, 36), true);
        var picture = Icon(item, Icons.Add, diameter * 0.5f, Palette.OnColor);
        return Hint(item, picture, Palette.OnColor, Palette.OnColor.WithAlpha(0.45f));
    }

    /// <summary>A red dot on the corner of something that has news.</summary>
    public static SceneObject NotificationDot(SceneObject parent)
    {
        var dot = Surface(parent, Palette.Danger, name: "NotificationDot");
        // Placed from the upper right corner, where negative offsets lead inwards: the dot lies 4
        // inside both edges.
        dot.Transform.Place(Vector2.One, 26, 26, -4, -4);
        (dot.BorderWidth, dot.BorderColor) = (4, Palette.Card);
        return dot.Object;
    }

    /// <summary>Makes an object a button that gives way when pressed and fades while it does not react.</summary>
    public static T Tappable<T>(SceneObject item, SceneObject pressed, Action<T>? configure = null) where T : AbstractButton, new()
    {
        // The object that takes the tap and the one that moves may differ: a capsule moves only
        // its face and a calendar day only its circle, while the touch area stays put.
        var button = item.Add<Button>(button => button.PressTarget = pressed.Transform);
        // A group that is already there is reused with its own settings; only a new one is told to
        // fade as one.
        var group = item.Get<CanvasGroup>() ?? item.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        return item.Add<T>(view =>
        {
            (view.SelfButton, view.DisabledLook, view.Content) = (button, group, item);
            // Runs after the shared parts are set, so a caller can replace them, as the calendar's
            // day does when it clears DisabledLook.
            configure?.Invoke(view);
        });
    }

    /// <summary>
    /// Builds a face above a coloured lip and returns the view. The face takes a gradient even for
    /// a plain colour, which is why the white buttons pass the same colour twice. The object is
    /// named after the view type, for example "PositiveButton".
    /// </summary>
    private static T Capsule<T>(SceneObject parent, KitText text, string? icon, ColorGradient faceColor, Color lipColor, Color contentColor)
        where T : RegularButton, new()
    {
        var item = Item(parent, typeof(T).Name, ButtonWidth, ButtonHeight);
        var lip = Surface(item, lipColor, name: "Lip");
        lip.Transform.Fill(top: LipHeight);
        lip.Shadow = SoftShadow;
        var face = Surface(item, Color.White, name: "Face");
        // Lip and face are equally high, but the face lies LipHeight further up, so that much of
        // the lip shows below it. A press moves the face down by three quarters of this without
        // scaling it, and a quarter of the lip stays in sight.
        face.Transform.Fill(bottom: LipHeight);
        (face.Gradient, face.CatchesPointer) = (faceColor, true);

        var content = Group(face.Object, "Content");
        content.Transform.Fill(56, 0, 56);
        // Made before the label, so that it comes first in the row. Without an icon there is no
        // row, and the label may wrap instead.
        var picture = icon is null ? null : Icon(content, icon, 64, contentColor);
        var label = Text(content, text, FontSize.Button, FontFace.Medium, contentColor);
        if (icon is null)
            (label.Wrap, label.LineSpacing) = (true, 1.1f);
        else
            content.Add<RowLayout>(row => row.Spacing = 20);

        // Its colours are live ones, whereas a styled button reads the theme only once.
        var view = Tappable<T>(item, face.Object, view =>
        {
            view.ManualEnvironmentHandling = true;
            (view.Background, view.LocalizedText) = (face.Object.Add<GradientEffect>(), label.Object.Get<LocalizedText>());
            (view.ContentGraphics, view.IconImage) = ([label], picture);
            (view.ButtonColors.ContentColor, view.ButtonColors.IconColor, view.ButtonColors.BackgroundGradient) = (contentColor, contentColor, faceColor);
        });
        (view.SelfButton!.PressedScale, view.SelfButton.PressedOffset) = (1, new(0, -LipHeight * 0.75f));
        return view;
    }

    /// <summary>
    /// Adds the badges and the attention animation that both kinds of round game button share. The
    /// item must have its size by now, because Badge works out its place from the width.
    /// </summary>
    private static GameHintButton Hint(SceneObject item, Graphic icon, Color available, Color unavailable)
    {
        var (counter, counterText) = Badge(item, "Counter", Palette.RewardGradient, "0");
        var (ad, adText) = Badge(item, "Ad", new(Palette.Done, Palette.Done), "+1");
        var (infinity, _) = Badge(item, "Infinity", Palette.RewardGradient, "∞");
        // All three badges lie on the same spot, so only the counter is visible at first; the view
        // gets all of them to switch between.
        ad.SetActive(false);
        infinity.SetActive(false);
        var attention = item.Add<ScaleAnimation>(animation =>
        {
            animation.Target = icon.Transform;
            // The curve runs between the two scales: at 0 the icon has its normal size, at 0.2 it
            // is 1.3 times as large, at 0.4 normal again, and the same once more until 0.8. Ending
            // on 0 leaves the icon at its normal size. Only the icon beats, not the button with
            // its badges.
            animation.AnimationParams = new() { OverrideStartScale = true, StartScale = Vector3.One, EndScale = new(1.3f, 1.3f, 1) };
            animation.AnimationCurve = new(new(0, 0), new(0.2f, 1), new(0.4f, 0), new(0.6f, 1), new(0.8f, 0));
        });
        return Tappable<GameHintButton>(item, item, view =>
        {
            (view.Icon, view.AvailableColor, view.UnavailableColor) = (icon, available, unavailable);
            (view.Counter, view.CounterText, view.CounterBackground) = (counter, counterText, counter.Get<Panel>());
            (view.IndicatorAd, view.AdFillCountText, view.IndicatorInfinity) = (ad, adText, infinity);
            view.ButtonHintAnimation = attention;
            // Comes last, when the icon, both colours and the badges are already assigned.
            view.SetAvailable(true);
        });
    }

    private static (SceneObject Badge, TextLabel Text) Badge(SceneObject parent, string name, ColorGradient color, string text)
    {
        // The colour is a gradient, so that painting the badge changes no more than its opacity.
        var badge = Surface(parent, Color.White, name: name);
        (badge.Gradient, badge.BorderWidth, badge.BorderColor) = (color, 4, Palette.Card);
        var label = Text(badge.Object, text, FontSize.Caption, FontFace.Bold, Palette.OnColor);
        FitWidth(badge.Object, 56, 56, 130, 14);
        // Its middle lies on the rim of the round button.
        var outward = 28 - parent.Transform.Width / 2 * (1 - MathF.Sqrt(0.5f));
        // The rim's point at 45 degrees lies r * (1 - √0.5) inside the corner of the button's
        // square, and 28 is half the badge. A diameter of 144 gives 28 - 72 * 0.293, about 6.9
        // outwards; one of 184 gives about 1.1.
        badge.Transform.Place(Vector2.One, 56, 56, outward, outward);
        return (badge.Object, label);
    }
}
