using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;
using Kestrova.Zandle.Domain.Entities.Game;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports how much of a daily challenge was reached, in percent.</summary>
public interface ILogDailyChallengeGameFailFunction
{
    void Execute(GameResult gameResult);
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameFailFunction(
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
        analyticsEventsRepository), ILogDailyChallengeGameFailFunction
{
    public void Execute(GameResult gameResult)
    {
        var progress = (int)(gameResult.FinalScore * 100f / gameResult.DailyChallengeGameProperties.TargetScore);
        LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameFailEventName(), new() { [AnalyticsEventsRepository.GetProgressArgName()] = progress });
    }
}
