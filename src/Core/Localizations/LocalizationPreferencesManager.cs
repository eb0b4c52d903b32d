using Kestrova.Engine;

namespace Kestrova.Core.Localizations;

/// <summary>Remembers the language that the player chose; until then it is the system's.</summary>
public sealed class LocalizationPreferencesManager
{
    private const string LanguageKey = "ks-c-l-lm-language";

    public SystemLanguage CurrentLanguage
    {
        get => (SystemLanguage)Preferences.GetInt(LanguageKey, (int)SystemLanguages.Current);
        set => Preferences.SetInt(LanguageKey, (int)value);
    }
}
