/*
 * Shows a text or an emoji in a bubble with a tail, and fits the bubble to the text.
 * CreateTemplate fixes the tail's place and the greatest width, and Build makes both contents side
 * by side, of which SetEmojiVisible shows one at a time. Each SetMessage sets the text first, then
 * has FitText measure it, then hides the emoji. The two animations are made once with the bubble
 * and are left to the caller to play.
 */
using System.Numerics;
using Kestrova.Core.Animations;
using Kestrova.Core.Environment;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a player said: a text or an emoji.</summary>
public sealed class MessageBubbleView : View
{
    public const float Height = 80;

    private const float Inset = 36;
    private const float MinWidth = 120;
    private const float TailSize = 26;

    private LocalizedText _message = null!;
    private TextLabel _label = null!;
    /// <summary>
    /// Room for the text alone, without the insets: a bubble of at most 500 leaves 500 - 2 * 36 =
    /// 428.
    /// </summary>
    private float _maxTextWidth;
    private SceneObject _text = null!;
    private SceneObject _emojiPlaceholder = null!;
    private ImageView _emojiRenderer = null!;

    public AbstractAnimation EnterAnimation { get; private set; } = null!;

    public AbstractAnimation ExitAnimation { get; private set; } = null!;

    /// <param name="tailAt">Where the bubble points to the one who speaks: (0, 0.5) is the middle of its left side.</param>
    /// <param name="maxWidth">Longer texts go on below.</param>
    public static Template<MessageBubbleView> CreateTemplate(Vector2 tailAt, float maxWidth) => new(parent => Build(parent, tailAt, maxWidth));

    public void SetMessage(StringId text)
    {
        _message.SetLocalizedText(text);
        // Must follow the new text, since the size is measured from what the label holds now.
        FitText();
        SetEmojiVisible(false);
    }

    public void SetMessage(string text)
    {
        _message.SetLocalizedText(text);
        FitText();
        SetEmojiVisible(false);
    }

    public void SetEmoji(string path)
    {
        _emojiRenderer.SetImage(path);
        SetEmojiVisible(true);
    }

    /// <summary>
    /// Text and emoji shut each other out: hiding the emoji brings back the text set last.
    /// </summary>
    public void SetEmojiVisible(bool visible)
    {
        _emojiPlaceholder.SetActive(visible);
        _text.SetActive(!visible);
    }

    private static MessageBubbleView Build(SceneObject parent, Vector2 tailAt, float maxWidth)
    {
        var item = new SceneObject("Bubble", parent);
        Kit.FitWidth(item, Height, MinWidth, maxWidth, Inset);

        var tail = Part(item, "Tail");
        tail.Transform.Place(tailAt, TailSize, TailSize, tailAt.X == 0 ? -5 : 64, tailAt.Y == 0 ? -5 : 0);
        tail.Transform.Pivot = new(0.5f);
        tail.Transform.AnchoredPosition = tailAt.Y == 0 ? new(70, 6) : new(6, 0);
        // Turned about its middle, the square of 26 reaches about 18 to each side. On the left
        // side its middle lies 6 inside the edge, so a corner of about 12 sticks out.
        tail.Transform.LocalEulerAngles = new(0, 0, 45);
        tail.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.CatchesPointer) = (Palette.Card, 5, false));
        var face = Part(item, "Face");
        face.Add<Panel>(static panel =>
            (panel.Color, panel.CornerRadius, panel.CatchesPointer, panel.Shadow) = (Palette.Card, Height / 2, false, new(Palette.Shadow, 6, 20)));

        var text = Kit.Text(item, string.Empty, Kit.FontSize.Body);
        text.Object.Add<LayoutElement>();
        var emojiPlace = new SceneObject("EmojiPlace", item);
        emojiPlace.Add<LayoutElement>(static element => (element.MinSize, element.PreferredSize) = (new(64), new(64)));
        emojiPlace.SetActive(false);
        var emoji = Kit.Picture(emojiPlace, 60, 60);

        var (enter, exit) = Kit.PopTransition(item, item);
        return item.Add<MessageBubbleView>(view =>
        {
            (view._label, view._maxTextWidth) = (text, maxWidth - 2 * Inset);
            (view._message, view._text) = (text.Object.Get<LocalizedText>()!, text.Object);
            (view._emojiPlaceholder, view._emojiRenderer) = (emojiPlace, emoji);
            (view.EnterAnimation, view.ExitAnimation) = (enter, exit);
        });
    }

    /// <summary>A text too long for one line becomes a smaller one of several, and the bubble grows with it.</summary>
    private void FitText()
    {
        (_label.Wrap, _label.FontSize) = (false, Kit.FontSize.Body);
        // Wrapping and font size were just put back, as an earlier long text may have changed
        // them; the -1 likewise replaces a fixed size left from then.
        var (textSize, height) = (new Vector2(-1), Height);
        if (_label.PreferredSize.X > _maxTextWidth)
        {
            (_label.Wrap, _label.FontSize) = (true, Kit.FontSize.Caption);
            // The label needs its final width before its height is read, because the width decides
            // how many lines there are.
            _label.Transform.Center(_maxTextWidth, Height);
            textSize = new(_maxTextWidth, _label.PreferredSize.Y);
            // A wrapped text 70 high makes the bubble 106 high; one of 40 would need only 76, so
            // the usual 80 stays.
            height = Math.Max(Height, textSize.Y + Inset);
        }

        _text.Get<LayoutElement>()!.PreferredSize = textSize;
        var bubble = Object.Get<LayoutElement>()!;
        (bubble.MinSize, bubble.PreferredSize) = (new(MinWidth, height), new(-1, height));
    }

    /// <summary>Lies behind the content, which the row arranges.</summary>
    private static SceneObject Part(SceneObject item, string name)
    {
        var part = new SceneObject(name, item);
        // Keeps tail and face out of the row, where they would take up room beside the text.
        part.Add<LayoutElement>(static element => element.Ignore = true);
        return part;
    }
}
