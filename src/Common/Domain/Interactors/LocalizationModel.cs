/*
 * Passes language questions and the player's choice of language on to a localization repository.
 * The model keeps nothing itself, so a request made through RequestChangeLanguage is only visible
 * afterwards in so far as the repository holds it.
 */
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Domain.Interactors;

/// <summary>Lets the player choose a language, which holds from the next start.</summary>
public interface ILocalizationModel
{
    List<AppLocalization> GetLocalizations();

    AppLocalization GetCurrentLocalization();

    bool HasChangeLanguageRequest();

    /// <summary>
    /// The return type has no room for "no request", so ask HasChangeLanguageRequest first and read
    /// this only when it says true.
    /// </summary>
    SystemLanguage GetRequestedLanguage();

    void RequestChangeLanguage(SystemLanguage language);
}

/// <inheritdoc />
public sealed class LocalizationModel(ILocalizationRepository localizationRepository) : ILocalizationModel
{
    public List<AppLocalization> GetLocalizations() => localizationRepository.GetLocalizations();

    public AppLocalization GetCurrentLocalization() => localizationRepository.GetCurrentLocalization();

    public bool HasChangeLanguageRequest() => localizationRepository.HasChangeLanguageRequest();

    public SystemLanguage GetRequestedLanguage() => localizationRepository.GetRequestedLanguage();

    public void RequestChangeLanguage(SystemLanguage language) => localizationRepository.RequestChangeLanguage(language);
}
