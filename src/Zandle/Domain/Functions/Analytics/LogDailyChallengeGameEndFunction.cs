using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports the end of a game of a daily challenge.</summary>
public interface ILogDailyChallengeGameEndFunction
{
    void Execute(bool success);
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameEndFunction(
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
        analyticsEventsRepository), ILogDailyChallengeGameEndFunction
{
    public void Execute(bool success)
    {
        var args = new Dictionary<string, object> { [AnalyticsEventsRepository.GetSuccessArgName()] = success };
        LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameEndEventName(), args);
        LogAppmetricaEvent(AnalyticsEventsRepository.GetDailyChallengeGameEndEventName(), args);
    }
}
