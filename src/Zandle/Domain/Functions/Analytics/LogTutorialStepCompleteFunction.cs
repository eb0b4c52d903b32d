using Kestrova.Common.Domain.Boundaries;
using Kestrova.Zandle.Domain.Boundaries;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a completed step of the tutorial.</summary>
public interface ILogTutorialStepCompleteFunction
{
    void Execute(int activeStep, int totalSteps);
}

/// <inheritdoc />
public sealed class LogTutorialStepCompleteFunction(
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
        analyticsEventsRepository), ILogTutorialStepCompleteFunction
{
    public void Execute(int activeStep, int totalSteps) => LogRegularEvent(AnalyticsEventsRepository.GetTutorialStepCompleteEventName(), new()
    {
        [AnalyticsEventsRepository.GetTutorialActiveStepArgName()] = activeStep,
        [AnalyticsEventsRepository.GetTutorialTotalStepsArgName()] = totalSteps,
    });
}
