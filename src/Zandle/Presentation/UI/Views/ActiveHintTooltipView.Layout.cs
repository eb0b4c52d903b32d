/*
 * Builds the objects of the tooltip and hands them to the private fields of the view, which is the
 * other half of this partial class. The view sits on an outer object, while what the player sees
 * lies in a content object that starts switched off and is brought in and out by the enter and
 * exit animations. Three hint groups share one place at the left; SetData later switches on the
 * one that is needed.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class ActiveHintTooltipView
{
    private const float IconSize = 116;

    /// <summary>A white panel that fills its parent, which should lie over the hint buttons.</summary>
    public static ActiveHintTooltipView Build(SceneObject parent)
    {
        var tooltip = new SceneObject("ActiveHint", parent);
        var content = new SceneObject("Content", tooltip);
        // Only the content is off. The outer object that carries the view stays active.
        content.SetActive(false);
        content.Add<Panel>(static panel => (panel.Color, panel.CornerRadius, panel.Shadow) = (Palette.Card, 40, new Shadow(Palette.Shadow, 12, 44)));
        // Lies on the whole panel, because the view treats a touch anywhere on it like a press on
        // the close button.
        var touch = content.Add<TouchView>();

        var description = new SceneObject("Description", content);
        // The wide margins keep the text clear of the 116-wide hint icon on the left and the
        // 88-wide close disc on the right. Longer text wraps and may shrink from 40 to 26.
        description.Transform.Fill(196, 16, 150, 16);
        var text = description.Add<TextLabel>(static label =>
        {
            (label.Face, label.FontSize, label.MinFontSize, label.Wrap) = (FontFace.Medium, 40, 26, true);
            (label.Color, label.Align) = (Palette.Ink, HorizontalAlign.Left);
        });

        var close = new SceneObject("Close", content);
        close.Transform.Place(new(1, 0.5f), 88, 88, -36);
        close.Add<Panel>(static panel => (panel.Color, panel.CornerRadius) = (Palette.PrimarySoft, 44));
        var cross = new SceneObject("Icon", close);
        cross.Transform.Center(46, 46);
        // The cross does not catch the pointer, so that a press on it reaches the button on the
        // disc.
        cross.Add<Image>(static image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("Images/Close"), Palette.Primary, false));
        var button = close.Add<Button>();
        var closeButton = close.Add<EmptyButton>(view => view.SelfButton = button);

        var (swap, swapCount) = Hint(content, "Swap");
        var (eraser, eraserCount) = Hint(content, "Eraser");
        var (bomb, bombCount) = Hint(content, "Bomb");
        return tooltip.Add<ActiveHintTooltipView>(view =>
        {
            (view._touchView, view._btnCloseHint, view._description) = (touch, closeButton, text);
            (view._swapHint, view._eraserHint, view._bombHint) = (swap, eraser, bomb);
            (view._swapHintCounter, view._eraserHintCounter, view._bombHintCounter) = (swapCount, eraserCount, bombCount);
            view.EnterAnimation = Motions.Enter(tooltip, content, fromScale: 0.94f);
            view.ExitAnimation = Motions.Exit(tooltip, content);
        });
    }

    /// <summary>
    /// The name serves twice, for the object and for its picture, so "Swap" needs an image at
    /// "Images/Swap". A renamed group would lose its icon.
    /// </summary>
    private static (SceneObject Group, TextLabel Counter) Hint(SceneObject content, string name)
    {
        var hint = new SceneObject(name, content);
        hint.Transform.Place(new(0, 0.5f), IconSize, IconSize, 40);
        // The groups lie on top of each other, so each starts off and at most one should be on.
        hint.SetActive(false);
        // Half of 116 gives a radius of 58 and so a full circle. It lets presses through to the
        // touch area of the panel.
        hint.Add<Panel>(static panel => (panel.Gradient, panel.CornerRadius, panel.CatchesPointer) = (Palette.PrimaryGradient, IconSize / 2, false));
        var icon = new SceneObject("Icon", hint);
        icon.Transform.Center(64, 64);
        icon.Add<Image>(image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>($"Images/{name}"), Palette.OnColor, false));
        // The badge is a child of the group and therefore appears and disappears with it.
        return (hint, Badge.Build(hint, 6, 4));
    }
}
