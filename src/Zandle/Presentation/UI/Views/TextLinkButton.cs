using Kestrova.Engine;

namespace Kestrova.Zandle.Presentation.UI.Views;

/// <summary>Lets the links within a text be tapped.</summary>
public sealed class TextLinkButton : Component, IPointerClickHandler
{
    /// <summary>Raised with the id of the link.</summary>
    public event EventHandler<string>? Click;

    /// <summary>A label with rich text, which must catch pointers.</summary>
    public TextLabel Text { get; set; } = null!;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (Text.LinkAt(pointer.Position) is { } link)
            Click?.Invoke(this, link);
    }
}
