using System.Numerics;
using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets the links within a text be tapped.</summary>
public sealed class TextLinkButton : Component, IPointerClickHandler, IHoverHandler
{
    /// <summary>Raised with the id of the link.</summary>
    public event EventHandler<string>? Click;

    /// <summary>A label with rich text, which must catch pointers.</summary>
    public TextLabel Text { get; set; } = null!;

    public PointerShape PointerShapeAt(Vector2 position) => Text.LinkAt(position) is null ? PointerShape.Arrow : PointerShape.Hand;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Text.LinkAt(pointer.Position) is { } link)
            Click?.Invoke(this, link);
    }
}
