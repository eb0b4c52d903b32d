using System.Numerics;
using Kestrova.Common.Presentation.UI.Views;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets the links within a text be tapped.</summary>
public sealed class TextLinkButton : Component, IPointerClickHandler, IHoverHandler
{
    /// <summary>Raised with the id of the link.</summary>
    public event EventHandler<string>? Click;

    /// <summary>A label with rich text, which must catch pointers.</summary>
    public TextLabel Text { get; set; } = null!;

    /// <summary>A dialog's text with links.</summary>
    public static TextLinkButton Build(SceneObject card)
    {
        var text = Kit.DialogText(card, string.Empty);
        (text.RichText, text.CatchesPointer) = (true, true);
        return text.Object.Add<TextLinkButton>(view => view.Text = text);
    }

    public PointerShape PointerShapeAt(Vector2 position) => Text.LinkAt(position) is null ? PointerShape.Arrow : PointerShape.Hand;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Text.LinkAt(pointer.Position) is { } link)
            Click?.Invoke(this, link);
    }
}
