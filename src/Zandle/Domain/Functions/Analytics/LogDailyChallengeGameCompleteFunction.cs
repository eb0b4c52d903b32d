/*
 * Sends one regular analytics event without arguments when a daily challenge is completed; the
 * event name comes from the repository and the sending from the base class.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a daily challenge was completed.</summary>
public interface ILogDailyChallengeGameCompleteFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameCompleteFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogDailyChallengeGameCompleteFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameCompleteEventName());
}
