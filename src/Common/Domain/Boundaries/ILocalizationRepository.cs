using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Localizations;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The languages of the game. Another language takes effect at the next start.</summary>
public interface ILocalizationRepository
{
    /// <summary>Applies a requested language; call it before any text is shown.</summary>
    void Initialize();

    List<AppLocalization> GetLocalizations();

    AppLocalization GetCurrentLocalization();

    bool HasChangeLanguageRequest();

    SystemLanguage GetRequestedLanguage();

    void RequestChangeLanguage(SystemLanguage language);
}
