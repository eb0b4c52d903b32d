using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    public const float DialogWidth = 920;

    public const float DialogRadius = 64;

    /// <summary>Darkens what lies behind a dialog, and keeps taps away from it.</summary>
    public static TouchView Shade(SceneObject parent)
    {
        var shade = Surface(parent, Palette.Shade, 0, "Shade");
        shade.CatchesPointer = true;
        Layer(shade.Object, DialogLayer.Part.Shade);
        return shade.Object.Add<ShadeView>();
    }

    /// <summary>The card of a dialog. Its children lie below each other, and it grows with them.</summary>
    public static SceneObject DialogCard(SceneObject parent)
    {
        var item = new SceneObject("DialogCard", parent);
        item.Transform.Center(DialogWidth, 600);
        var panel = item.Add<Panel>(panel => (panel.CornerRadius, panel.Shadow) = (DialogRadius, new(Palette.Shadow, 20, 60)));
        item.Add<DialogBackgroundView>(view => view.Background = item.Add<GradientEffect>());
        item.Add<ColumnLayout>(column => (column.Padding, column.Spacing, column.StretchAcross) = (new(60, 64, 60, 52), 36, false));
        item.Add<ContentFitter>();
        panel.Color = Color.White;
        Layer(item, DialogLayer.Part.Card);
        return item;
    }

    /// <summary>The quiet cross in a dialog card's upper corner.</summary>
    /// <param name="isOnStage">Whether it stands on a coloured ground.</param>
    public static RoundButton DialogCloseButton(SceneObject card, bool isOnStage = false) =>
        DialogCornerButton(card, Icons.Close, 40, isLeft: false, isOnStage ? Palette.OnColor : Palette.MutedInk);

    /// <summary>A quiet button in one of a dialog card's upper corners.</summary>
    public static RoundButton DialogCornerButton(SceneObject card, string icon, float iconSize, bool isLeft, Color? color = null)
    {
        const float size = 96;
        var item = new SceneObject("CornerButton", card);
        item.Transform.Place(new(isLeft ? 0 : 1, 1), size, size, isLeft ? 20 : -20, -20);
        item.Add<LayoutElement>(static element => element.Ignore = true);
        Surface(item, Color.Clear).CatchesPointer = true;
        Icon(item, icon, iconSize, color ?? Palette.MutedInk);
        return Tappable<RoundButton>(item, item);
    }

    /// <summary>A dialog's heading.</summary>
    public static TextLabel DialogTitle(SceneObject card, KitText text) => DialogLine(Text(card, text, FontSize.Title, FontFace.Bold));

    /// <summary>What a dialog has to say.</summary>
    public static TextLabel DialogText(SceneObject card, KitText text) => DialogLine(Paragraph(card, text));

    /// <summary>Who made the game.</summary>
    public static void Makers(SceneObject card)
    {
        var makers = new SceneObject("Makers", card);
        makers.Add<ColumnLayout>(static column => column.Spacing = 4);
        Text(makers, StringId.CreatedBy, FontSize.Caption, color: Palette.MutedInk);
        Text(makers, StringId.KestrovaTitle, FontSize.Button, FontFace.Medium);
    }

    /// <summary>Lets an object fade in and grow a little as it arrives, and fade as it leaves.</summary>
    public static (AbstractAnimation In, AbstractAnimation Out) PopTransition(SceneObject root, SceneObject card)
    {
        var group = root.Get<CanvasGroup>() ?? root.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        var fadeIn = Fade(root, group, 0, 1, 0.18f);
        var grow = root.Add<ScaleAnimation>(animation =>
        {
            (animation.Target, animation.AnimationCurve) = (card.Transform, Curve.Overshoot(0.26f, 0.15f));
            animation.AnimationParams = new() { OverrideStartScale = true, StartScale = new(0.88f, 0.88f, 1), EndScale = Vector3.One };
        });
        var arrive = root.Add<AnimationGroup>(animations => animations.Animations.AddRange([fadeIn, grow]));
        return (arrive, Fade(root, group, 1, 0, 0.14f));
    }

    /// <summary>Lets an object fade in and out.</summary>
    public static (AbstractAnimation In, AbstractAnimation Out) FadeTransition(SceneObject root)
    {
        var group = root.Get<CanvasGroup>() ?? root.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        return (Fade(root, group, 0, 1, 0.2f), Fade(root, group, 1, 0, 0.14f));
    }

    private static void Layer(SceneObject item, DialogLayer.Part kind)
    {
        var group = item.Add<CanvasGroup>(static group => group.FadesAsOne = true);
        item.Add<DialogLayer>(layer => (layer.Kind, layer.Group) = (kind, group));
    }

    private static CanvasAlphaAnimation Fade(SceneObject root, CanvasGroup group, float from, float to, float seconds) =>
        root.Add<CanvasAlphaAnimation>(animation =>
        {
            (animation.Target, animation.AnimationCurve) = ([group], Curve.Ease(seconds));
            animation.AnimationParams = new() { OverrideStartColorAlpha = true, StartAlpha = from, EndAlpha = to };
        });

    /// <summary>Gives a label the dialog's width, so that it wraps there.</summary>
    private static TextLabel DialogLine(TextLabel label)
    {
        label.Wrap = true;
        label.Transform.Center(DialogWidth - 120, 60);
        label.Object.Add<LayoutElement>(element => element.PreferredSize = new(DialogWidth - 120, -1));
        return label;
    }
}
