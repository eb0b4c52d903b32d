using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a new game.</summary>
public interface ILogGameStartFunction
{
    void Execute(bool dailyChallengeGame);
}

/// <inheritdoc />
public sealed class LogGameStartFunction(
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
        analyticsEventsRepository), ILogGameStartFunction
{
    public void Execute(bool dailyChallengeGame) => LogRegularEvent(
        AnalyticsEventsRepository.GetGameStartEventName(), new() { [AnalyticsEventsRepository.GetGameTypeArgName()] = GameType(dailyChallengeGame) });
}
