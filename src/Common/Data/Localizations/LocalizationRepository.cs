/*
 * Gives the domain its view of the languages without state of its own: wishes go to
 * LocalizationManager, and localizations are read from the string store and the localization
 * system.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Data.Localizations;

/// <inheritdoc />
public sealed class LocalizationRepository : ILocalizationRepository
{
    public void Initialize() => LocalizationManager.Initialize();

    public List<AppLocalization> GetLocalizations() => [.. StringsStore.Instance.Localizations.Select(Map)];

    public AppLocalization GetCurrentLocalization() => Map(LocalizationSystem.Instance.ActiveLocalization);

    public bool HasChangeLanguageRequest() => LocalizationManager.HasChangeLocalizationRequest;

    /// <summary>
    /// Counts only while HasChangeLanguageRequest is true: the stored language outlives the flag,
    /// and is Unknown if none was stored.
    /// </summary>
    public SystemLanguage GetRequestedLanguage() => LocalizationManager.RequestedLanguage;

    public void RequestChangeLanguage(SystemLanguage language) => LocalizationManager.RequestChangeLanguage(language);

    private static AppLocalization Map(Localization localization) =>
        new(localization.Language, localization.HumanLanguage, localization.HumanLanguageCode);
}
