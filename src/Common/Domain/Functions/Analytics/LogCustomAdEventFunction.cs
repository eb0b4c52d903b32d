using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports an ad under a name of its own, and counts it on the device if that is wanted.</summary>
public interface ILogCustomAdEventFunction
{
    void Execute(string eventName, bool isCumulative);
}

/// <inheritdoc />
public sealed class LogCustomAdEventFunction(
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
        analyticsEventsRepository), ILogCustomAdEventFunction
{
    public void Execute(string eventName, bool isCumulative)
    {
        LogRegularEvent(eventName);
        if (isCumulative)
            PlayerPrefsRepository.AccumulateEvent(eventName);
    }
}
