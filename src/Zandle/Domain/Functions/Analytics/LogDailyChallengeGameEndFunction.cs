/*
 * Reports a daily challenge game's end, won or not, through two base-class channels: the regular
 * one and AppMetrica.
 */
using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports the end of a game of a daily challenge.</summary>
public interface ILogDailyChallengeGameEndFunction
{
    void Execute(bool success);
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameEndFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogDailyChallengeGameEndFunction
{
    public void Execute(bool success)
    {
        // Both calls get this same dictionary and event name, so an argument added here reaches
        // both reports.
        var args = new Dictionary<string, object> { [AnalyticsEventsRepository.GetSuccessArgName()] = success };
        LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameEndEventName(), args);
        LogAppmetricaEvent(AnalyticsEventsRepository.GetDailyChallengeGameEndEventName(), args);
    }
}
