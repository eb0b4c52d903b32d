using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player watches an ad for a reward.</summary>
public interface ILogRewardedAdOpenFunction
{
    void Execute(string? placement);
}

/// <inheritdoc />
public sealed class LogRewardedAdOpenFunction(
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
        analyticsEventsRepository), ILogRewardedAdOpenFunction
{
    public void Execute(string? placement) => LogRegularEvent(
        AnalyticsEventsRepository.GetRewardedAdOpenEventName(), new() { [AnalyticsEventsRepository.GetAdPlacementArgName()] = placement ?? string.Empty });
}
