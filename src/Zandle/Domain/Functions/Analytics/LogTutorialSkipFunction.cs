using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports where the tutorial was left.</summary>
public interface ILogTutorialSkipFunction
{
    void Execute(int activeStep, int totalSteps);
}

/// <inheritdoc />
public sealed class LogTutorialSkipFunction(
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
        analyticsEventsRepository), ILogTutorialSkipFunction
{
    public void Execute(int activeStep, int totalSteps) => LogRegularEvent(AnalyticsEventsRepository.GetTutorialSkipEventName(), new()
    {
        [AnalyticsEventsRepository.GetTutorialActiveStepArgName()] = activeStep,
        [AnalyticsEventsRepository.GetTutorialTotalStepsArgName()] = totalSteps,
    });
}
