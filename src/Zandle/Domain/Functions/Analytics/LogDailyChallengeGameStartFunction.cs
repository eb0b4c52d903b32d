using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a new game of a daily challenge.</summary>
public interface ILogDailyChallengeGameStartFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameStartFunction(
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
        analyticsEventsRepository), ILogDailyChallengeGameStartFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameStartEventName());
}
