/*
 * Sends one event with a step and the number of steps. The step is the index of the one just
 * completed, though it travels under the same argument name as the active step of a skip.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a completed step of the tutorial.</summary>
public interface ILogTutorialStepCompleteFunction
{
    void Execute(int activeStep, int totalSteps);
}

/// <inheritdoc />
public sealed class LogTutorialStepCompleteFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogTutorialStepCompleteFunction
{
    public void Execute(int activeStep, int totalSteps) => LogRegularEvent(AnalyticsEventsRepository.GetTutorialStepCompleteEventName(), new()
    {
        [AnalyticsEventsRepository.GetTutorialActiveStepArgName()] = activeStep,
        [AnalyticsEventsRepository.GetTutorialTotalStepsArgName()] = totalSteps,
    });
}
