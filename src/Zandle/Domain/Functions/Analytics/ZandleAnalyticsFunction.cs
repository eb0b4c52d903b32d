using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Functions.Analytics;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>The base of the reports that only this game makes.</summary>
public abstract class ZandleAnalyticsFunction(
    IAppmetricaRepository? appmetricaRepository,
    IAppsflyerRepository? appsflyerRepository,
    IFirebaseRepository? firebaseRepository,
    IFacebookRepository? facebookRepository,
    IPlayerPrefsRepository playerPrefsRepository,
    ISessionDataRepository sessionDataRepository,
    IZandleAnalyticsEventsRepository analyticsEventsRepository)
    : AnalyticsFunction(
        appmetricaRepository,
        appsflyerRepository,
        firebaseRepository,
        facebookRepository,
        playerPrefsRepository,
        sessionDataRepository,
        analyticsEventsRepository)
{
    protected new IZandleAnalyticsEventsRepository AnalyticsEventsRepository { get; } = analyticsEventsRepository;

    protected string GameType(bool dailyChallengeGame) =>
        dailyChallengeGame ? AnalyticsEventsRepository.GetDailyChallengeGameName() : AnalyticsEventsRepository.GetClassicGameName();
}
