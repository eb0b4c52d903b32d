namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player looks at the leaderboard.</summary>
public interface ILogLeaderboardOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogLeaderboardOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogLeaderboardOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetLeaderboardOpenEventName());
}
