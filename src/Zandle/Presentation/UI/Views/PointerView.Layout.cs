/*
 * Builds the pointer as a root with a content object under it, which holds a ring and several
 * tinted copies of one hand picture. The content starts out inactive while the root is left
 * active, and both animations are given the two of them. The view receives the content and the
 * animations, and works with nothing else from here.
 */
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

public sealed partial class PointerView
{
    private const float Size = 150;
    private const float Rim = 4;

    /// <summary>Leaves the digit in the middle legible.</summary>
    private const float TipBelow = 26;

    /// <summary>The finger's tip in the picture, as a share of it.</summary>
    private const float TipX = 0.445f;
    private const float TipY = 0.85f;

    public static Template<PointerView> Template { get; } = new(Build);

    /// <summary>Points at the middle of its rectangle.</summary>
    public static PointerView Build(SceneObject parent)
    {
        var pointer = new SceneObject("Pointer", parent);
        pointer.Transform.Center(0, 0);
        var content = new SceneObject("Content", pointer);
        // Agrees with the view's _visible, which starts as false.
        content.SetActive(false);

        var ring = new SceneObject("Ring", content);
        // The corner radius of 48 is half of 96, which makes the ring round.
        ring.Transform.Center(96, 96);
        ring.Add<Panel>(static panel =>
            (panel.Color, panel.CornerRadius, panel.BorderWidth, panel.BorderColor, panel.CatchesPointer) =
            (Palette.Reward.WithAlpha(0.18f), 48, 5, Palette.Reward, false));

        // The order matters, as later objects lie over earlier ones: the shadow at the bottom,
        // then the rim, then the hand itself.
        Hand("Shadow", Palette.Ink.WithAlpha(0.22f), 5, -9);
        // A rim keeps the hand apart from whatever it points at.
        foreach (var (x, y) in new (float, float)[] { (-Rim, 0), (Rim, 0), (0, -Rim), (0, Rim) })
            Hand("Rim", Palette.OnColor, x, y);
        Hand("Hand", Palette.Reward, 0, 0);
        return pointer.Add<PointerView>(view =>
        {
            view._content = content;
            view._enterAnimation = Motions.Enter(pointer, content, 0.28f, 1.35f);
            view._exitAnimation = Motions.Exit(pointer, content, 0.2f);
        });

        void Hand(string name, Color color, float x, float y)
        {
            var hand = new SceneObject(name, content);
            hand.Transform.Center(Size, Size, x, y - TipBelow);
            // With the pivot on the fingertip, the position above places the tip and not the
            // picture's middle: (0, -26) for the hand, (5, -35) for its shadow.
            hand.Transform.Pivot = new(TipX, TipY);
            hand.Add<Image>(image => (image.Sprite, image.Color, image.CatchesPointer) = (Resources.Load<Sprite>("Images/Pointer"), color, false));
        }
    }
}
