namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports that the player looks at the settings.</summary>
public interface ILogSettingsOpenFunction
{
    void Execute();
}

/// <inheritdoc />
public sealed class LogSettingsOpenFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogSettingsOpenFunction
{
    public void Execute() => LogRegularEvent(AnalyticsEventsRepository.GetSettingsOpenEventName());
}
