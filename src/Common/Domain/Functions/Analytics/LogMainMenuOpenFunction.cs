namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player came to the main menu.</summary>
public interface ILogMainMenuOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogMainMenuOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogMainMenuOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetMainMenuOpenEventName());
}
