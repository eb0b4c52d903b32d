/*
 * Sends one event without arguments; GameAnalytics calls it for a daily challenge that was not
 * restored, right after the general start report.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a new game of a daily challenge.</summary>
public interface ILogDailyChallengeGameStartFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameStartFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogDailyChallengeGameStartFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameStartEventName());
}
