using Kestrova.Common.Domain.Functions.Analytics;

namespace Kestrova.Zandle.Domain.Functions.Analytics;

/// <summary>Reports that a game of a daily challenge goes on.</summary>
public interface ILogDailyChallengeGameResumeFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengeGameResumeFunction(AnalyticsServices services) : ZandleAnalyticsFunction(services), ILogDailyChallengeGameResumeFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengeGameResumeEventName());
}
