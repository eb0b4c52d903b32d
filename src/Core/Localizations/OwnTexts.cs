using System.Text.Json.Serialization;

namespace Kestrova.Core.Localizations;

/// <summary>The texts in which one game differs from the others, in one language.</summary>
internal sealed record OwnTexts
{
    [JsonConverter(typeof(LocalizedStringsConverter))]
    public IReadOnlyList<LocalizedString> Strings { get; init; } = [];
}
