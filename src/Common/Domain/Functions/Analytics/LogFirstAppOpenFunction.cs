namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports the very first start, once ever.</summary>
public interface ILogFirstAppOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogFirstAppOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogFirstAppOpenFunction
{
    public void Execute() => LogOneTimeEvent(AnalyticsEventsRepository.GetFirstAppOpenEventName());
}
