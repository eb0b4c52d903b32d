namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player looks at the daily challenges.</summary>
public interface ILogDailyChallengesOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogDailyChallengesOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogDailyChallengesOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetDailyChallengesOpenEventName());
}
