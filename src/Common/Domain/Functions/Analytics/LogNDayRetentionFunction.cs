namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports on which important days after the first one the player came back, each once ever.</summary>
public interface ILogNDayRetentionFunction
{
    void Execute(List<int> nDays);
}

/// <inheritdoc />
public sealed class LogNDayRetentionFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogNDayRetentionFunction
{
    public void Execute(List<int> nDays) => PlayerPrefsRepository.LoggedNDays = LogNewDays(nDays, PlayerPrefsRepository.LoggedNDays, Log);

    private void Log(int day)
    {
        var eventName = AnalyticsEventsRepository.GetNDayEventName(day);
        LogRegularEvent(eventName);
        if (day == 1)
            FacebookRepository?.LogConversionEvent(eventName, null);
    }
}
