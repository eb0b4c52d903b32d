/*
 * Sends one event without arguments; GameAnalytics calls it when a hint event ends with HasPair,
 * so hints with other results are not counted.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports a lightbulb that showed a pair.</summary>
public interface ILogLightbulbHintUseFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogLightbulbHintUseFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogLightbulbHintUseFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetLightbulbUseEventName());
}
