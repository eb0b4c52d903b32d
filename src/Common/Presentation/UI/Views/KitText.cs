using Kestrova.Core.Localizations;

namespace Kestrova.Common.Presentation.UI.Views;

/// <summary>What a built label shows: a text of the game in the player's language, or this very text.</summary>
public readonly record struct KitText(StringId Id, string? Literal)
{
    public static implicit operator KitText(StringId id) => new(id, null);

    public static implicit operator KitText(string literal) => new(default, literal);
}
