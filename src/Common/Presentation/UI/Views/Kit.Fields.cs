/*
 * Stacks a bordered box, a hint and an empty label in one item and hands them, with the caret, to
 * the TextField component, which is added last because its initializer needs the finished parts.
 */
using Kestrova.Core.Environment;
using Kestrova.Engine;

namespace Kestrova.Common.Presentation.UI.Views;

public static partial class Kit
{
    /// <summary>A line to type in; the hint says what belongs there.</summary>
    public static TextField TextField(SceneObject parent, KitText hint, bool isSecret = false)
    {
        const float inset = 40;
        var item = Item(parent, "TextField", ButtonWidth, 116);
        var box = Surface(item, Palette.Background.Evaluate(1), 32, "Box");
        (box.BorderWidth, box.BorderColor, box.CatchesPointer) = (3, Palette.Line, true);
        var hintText = Text(item, hint, color: Palette.MutedInk, align: HorizontalAlign.Left);
        hintText.Transform.Fill(inset, 0, inset);
        var label = Text(item, string.Empty, align: HorizontalAlign.Left);
        label.Transform.Fill(inset, 0, inset);
        // The caret is a child of the label, not of the box, so its zero x already lies 40 in from
        // the box's left edge.
        var caret = Surface(label.Object, Palette.Primary, name: "Caret");
        caret.Transform.Place(new(0, 0.5f), 4, 56);
        return item.Add<TextField>(field => (field.Label, field.Hint, field.Caret, field.IsSecret) = (label, hintText.Object, caret, isSecret));
    }
}
