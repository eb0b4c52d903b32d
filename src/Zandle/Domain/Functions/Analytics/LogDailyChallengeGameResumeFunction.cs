using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a game of a daily challenge goes on.</summary>
public interface ILogDailyChallengeGameResumeFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameResumeFunction(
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
        analyticsEventsRepository), ILogDailyChallengeGameResumeFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameResumeEventName());
}
