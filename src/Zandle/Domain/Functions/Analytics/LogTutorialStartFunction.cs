using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports the start of the tutorial.</summary>
public interface ILogTutorialStartFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogTutorialStartFunction(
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
        analyticsEventsRepository), ILogTutorialStartFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetTutorialStartEventName());
}
