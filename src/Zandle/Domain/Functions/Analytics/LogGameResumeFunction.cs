using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a game goes on.</summary>
public interface ILogGameResumeFunction
{
    void Execute(bool dailyChallengeGame);
}

/// <inheritdoc />
public sealed class LogGameResumeFunction(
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
        analyticsEventsRepository), ILogGameResumeFunction
{
    public void Execute(bool dailyChallengeGame) => LogRegularEvent(
        AnalyticsEventsRepository.GetGameResumeEventName(), new() { [AnalyticsEventsRepository.GetGameTypeArgName()] = GameType(dailyChallengeGame) });
}
