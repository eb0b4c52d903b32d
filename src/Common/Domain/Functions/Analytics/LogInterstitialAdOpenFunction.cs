using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that an ad came between two screens.</summary>
public interface ILogInterstitialAdOpenFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogInterstitialAdOpenFunction(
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
        analyticsEventsRepository), ILogInterstitialAdOpenFunction
{
    public void Execute(string? placement) => LogRegularEvent(
        AnalyticsEventsRepository.GetInterstitialAdOpenEventName(), new() { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty });
}
