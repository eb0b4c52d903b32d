using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player looks at the settings.</summary>
public interface ILogSettingsOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogSettingsOpenFunction(
    IAppmetricaRepository? appmetricaRepository,
    IAppsflyerRepository? appsflyerRepository,
    IFirebaseRepository? firebaseRepository,
    IFacebookRepository? facebookRepository,
    IPlayerPrefsRepository playerPrefsRepository,
    ISessionDataRepository sessionDataRepository,
    ICommonAnalyticsEventsRepository analyticsEventsRepository)
    : AnalyticsFunction(
        appmetricaRepository,
        appsflyerRepository,
        firebaseRepository,
        facebookRepository,
        playerPrefsRepository,
        sessionDataRepository,
        analyticsEventsRepository), ILogSettingsOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetSettingsOpenEventName());
}
