/*
 * Sends one event with the step at which the player left and the number of steps;
 * TutorialAnalytics calls it for a completed event marked as skipped and passes both values on
 * unchanged.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports where the tutorial was left.</summary>
public interface ILogTutorialSkipFunction
{
    void Execute(int activeStep, int totalSteps);
}

/// <inheritdoc />
public sealed class LogTutorialSkipFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogTutorialSkipFunction
{
    public void Execute(int activeStep, int totalSteps) => LogRegularEvent(AnalyticsEventsRepository.GetTutorialSkipEventName(), new()
    {
        [AnalyticsEventsRepository.GetTutorialActiveStepArgName()] = activeStep,
        [AnalyticsEventsRepository.GetTutorialTotalStepsArgName()] = totalSteps,
    });
}
