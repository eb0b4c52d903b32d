/*
 * Sends one event without arguments; GameAnalytics calls it when a hint event ends with
 * BalanceIncreasedByAds, not when a pair was shown.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that an ad refilled the lightbulbs.</summary>
public interface ILogLightbulbHintGetFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogLightbulbHintGetFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogLightbulbHintGetFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetLightbulbGetEventName());
}
