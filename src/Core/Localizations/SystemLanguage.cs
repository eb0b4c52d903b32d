using System.Globalization;

namespace Kestrova.Core.Localizations;

/// <summary>The languages by the numbers under which players' preferences keep them.</summary>
public enum SystemLanguage
{
    English = 10,
    French = 14,
    German = 15,
    Italian = 21,
    Portuguese = 28,
    Russian = 30,
    Spanish = 34,
    Unknown = 43,
}

public static class SystemLanguages
{
    /// <summary>The language that the player's system speaks.</summary>
    public static SystemLanguage Current => CultureInfo.CurrentUICulture.TwoLetterISOLanguageName switch
    {
        "en" => SystemLanguage.English,
        "fr" => SystemLanguage.French,
        "de" => SystemLanguage.German,
        "it" => SystemLanguage.Italian,
        "pt" => SystemLanguage.Portuguese,
        "ru" => SystemLanguage.Russian,
        "es" => SystemLanguage.Spanish,
        _ => SystemLanguage.Unknown,
    };
}
