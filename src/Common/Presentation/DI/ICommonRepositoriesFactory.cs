/*
 * Gives functions, actions and models their access to data without naming the classes behind it.
 * Callers should not keep state in a repository's own fields and expect to find it through another
 * call, since that call yields a different object.
 */
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Presentation.DI;

/// <summary>Makes the repositories that both games share, a new one on each call.</summary>
public interface ICommonRepositoriesFactory
{
    IPlayerPrefsRepository CreatePlayerPrefsRepository();

    ISettingsRepository CreateSettingsRepository();

    IConfigRepository CreateConfigRepository();

    IAppmetricaRepository CreateAppmetricaRepository();

    IAppsflyerRepository CreateAppsflyerRepository();

    IFirebaseRepository CreateFirebaseRepository();

    IFacebookRepository CreateFacebookRepository();

    ICommonAnalyticsEventsRepository CreateAnalyticsEventsRepository();

    IUserRetentionRepository CreateUserRetentionRepository();

    ISessionDataRepository CreateSessionDataRepository();

    IDailyDataRepository CreateDailyDataRepository();

    IDailyChallengesRepository CreateDailyChallengesRepository();

    /// <summary>
    /// A separate repository from the one above; the daily challenges model takes both.
    /// </summary>
    IDailyChallengesPlayerPrefsRepository CreateDailyChallengesPlayerPrefsRepository();

    IAdsRepository CreateAdsRepository();

    IPurchasesRepository CreatePurchasesRepository();

    INotificationsRepository CreateNotificationsRepository();

    ILocalizationRepository CreateLocalizationRepository();

    ICommonAudioRepository CreateAudioRepository();

    IIllustrationsRepository CreateIllustrationsRepository();
}
