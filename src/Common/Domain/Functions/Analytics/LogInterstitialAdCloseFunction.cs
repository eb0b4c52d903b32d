using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that such an ad was closed.</summary>
public interface ILogInterstitialAdCloseFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogInterstitialAdCloseFunction(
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
        analyticsEventsRepository), ILogInterstitialAdCloseFunction
{
    public void Execute(string? placement)
    {
        var args = new Dictionary<string, object> { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty };
        LogRegularEvent(AnalyticsEventsRepository.GetInterstitialAdCloseEventName(), args);
        LogAppmetricaEvent(AnalyticsEventsRepository.GetInterstitialAdCloseEventName(), args);
    }
}
