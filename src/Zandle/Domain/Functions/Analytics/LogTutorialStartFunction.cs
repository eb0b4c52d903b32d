/*
 * Sends one event without arguments; TutorialAnalytics calls it on TutorialStartedEvent, before
 * any skip, step or completion that the same run may report.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports the start of the tutorial.</summary>
public interface ILogTutorialStartFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogTutorialStartFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogTutorialStartFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetTutorialStartEventName());
}
