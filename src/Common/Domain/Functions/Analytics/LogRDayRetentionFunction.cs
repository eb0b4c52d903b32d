namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>Reports on how many days the player has come back: every important number, once it is passed and once ever.</summary>
public interface ILogRDayRetentionFunction
{
    void Execute(int day);
}

/// <inheritdoc />
public sealed class LogRDayRetentionFunction(AnalyticsServices services) : AnalyticsFunction(services), ILogRDayRetentionFunction
{
    public void Execute(int day) => PlayerPrefsRepository.LoggedRDays = LogNewDays(
        Enumerable.Range(0, Math.Max(day, 0)), PlayerPrefsRepository.LoggedRDays, passed => LogRegularEvent(AnalyticsEventsRepository.GetRDayEventName(passed)));
}
