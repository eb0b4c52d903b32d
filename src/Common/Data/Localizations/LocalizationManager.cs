/*
 * Stores a language choice in the preferences and applies it when Initialize next runs.
 * RequestChangeLanguage writes only the flag and the language, so the active localization stays as
 * it is until then. Initialize takes up a waiting wish, clears the flag so that it is applied
 * once, and passes the active language code to the Firebase client.
 */
using Kestrova.Core.Http.Firebase;
using Kestrova.Core.Localizations;
using Kestrova.Engine;

namespace Kestrova.Common.Data.Localizations;

/// <summary>Keeps a wish for another language until the next start.</summary>
public static class LocalizationManager
{
    public const string RequestFlagKey = "ks-d-d-l-lpp-change-language-request";
    public const string RequestedLanguageKey = "ks-d-d-l-lpp-requested-language";

    public static bool HasChangeLocalizationRequest
    {
        get => Preferences.GetBool(RequestFlagKey);
        set => Preferences.SetBool(RequestFlagKey, value);
    }

    public static SystemLanguage RequestedLanguage
    {
        get => (SystemLanguage)Preferences.GetInt(RequestedLanguageKey, (int)SystemLanguage.Unknown);
        set => Preferences.SetInt(RequestedLanguageKey, (int)value);
    }

    public static void Initialize()
    {
        if (HasChangeLocalizationRequest)
        {
            LocalizationSystem.Instance.SetLanguage(RequestedLanguage);
            HasChangeLocalizationRequest = false;
        }

        // Comes after SetLanguage, so that the client gets the language just applied; without a
        // wish it gets the one already active.
        FirebaseClient.DefaultInstance.SetLanguage(LocalizationSystem.Instance.ActiveLocalization.LanguageCode);
    }

    /// <summary>Asking for the active language takes an earlier wish back.</summary>
    public static void RequestChangeLanguage(SystemLanguage language)
    {
        HasChangeLocalizationRequest = language != LocalizationSystem.Instance.ActiveLocalization.Language;
        if (HasChangeLocalizationRequest)
            RequestedLanguage = language;
    }
}
