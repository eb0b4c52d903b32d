namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports how many days in a row the game was played: every important number, once it is passed and once ever.</summary>
public interface ILogSDayRetentionFunction
{
    void Execute(int day);
}

/// <inheritdoc />
public sealed class LogSDayRetentionFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogSDayRetentionFunction
{
    public void Execute(int day) => PlayerPrefsRepository.LoggedSDays = LogNewDays(
        Enumerable.Range(0, Math.Max(day, 0)), PlayerPrefsRepository.LoggedSDays, passed => LogRegularEvent(AnalyticsEventsRepository.GetSDayEventName(passed)));
}
