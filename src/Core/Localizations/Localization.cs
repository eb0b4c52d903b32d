using System.Text.Json.Serialization;

namespace Kestrova.Core.Localizations;

/// <summary>One language: its texts, and how it writes numbers and dates.</summary>
public sealed record Localization
{
    /// <summary>The code, a blank and the language's own name, as in "DE Deutsch".</summary>
    public required string HumanLanguage { get; init; }

    public required SystemLanguage Language { get; init; }

    public string? DateTimeFormat { get; init; }

    public string LanguageCode { get; init; } = "";

    public string HumanLanguageCode { get; init; } = "";

    public DayOfWeek StartDayOfWeek { get; init; }

    public string ThousandsSplit { get; init; } = "";

    /// <summary>Stands before the fraction of a number.</summary>
    public string DecimalSplit { get; init; } = "";

    [JsonConverter(typeof(LocalizedStringsConverter))]
    public IReadOnlyList<LocalizedString> Strings { get; init; } = [];
}

/// <summary>A text in one language.</summary>
public readonly record struct LocalizedString(StringId Id, string Value);
