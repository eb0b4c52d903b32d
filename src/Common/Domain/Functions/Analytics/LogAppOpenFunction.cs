/*
 * Sends the app-open event to the services that are present, except the app-metrics one; every
 * call sends it again.
 */
namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the game was started.</summary>
public interface ILogAppOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogAppOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogAppOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetAppOpenEventName());
}
