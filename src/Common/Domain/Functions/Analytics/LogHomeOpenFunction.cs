namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player looks at the home page.</summary>
public interface ILogHomeOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogHomeOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogHomeOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetHomeOpenEventName());
}
