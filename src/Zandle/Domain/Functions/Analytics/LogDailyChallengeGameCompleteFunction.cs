using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a daily challenge was completed.</summary>
public interface ILogDailyChallengeGameCompleteFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameCompleteFunction(
    IAppmetricaRepository? appmetricaRepository,
    IAppsflyerRepository? appsflyerRepository,
    IFirebaseRepository? firebaseRepository,
    IFacebookRepository? facebookRepository,
    IPlayerPrefsRepository playerPrefsRepository,
    ISessionDataRepository sessionDataRepository,
    IZandleAnalyticsEventsRepository analyticsEventsRepository)
    : ZandleAnalyticsFunction(
        appmetricaRepository,
        appsflyerRepository,
        firebaseRepository,
        facebookRepository,
        playerPrefsRepository,
        sessionDataRepository,
        analyticsEventsRepository), ILogDailyChallengeGameCompleteFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameCompleteEventName());
}
