using Kestrova.Common.Domain.Boundaries;
using Kestrova.Core.Logs;

namespace Kestrova.Common.Domain.Functions.Analytics;

/// <summary>The base of everything that reports: sends events to the services, each with the number of the session.</summary>
public class AnalyticsFunction(AnalyticsServices services)
{
    protected ICommonAnalyticsEventsRepository AnalyticsEventsRepository { get; } = services.Events;

    protected IPlayerPrefsRepository PlayerPrefsRepository { get; } = services.PlayerPrefs;

    protected IFacebookRepository? FacebookRepository { get; } = services.Facebook;

    /// <summary>Sends to all services but the app-metrics one.</summary>
    public void LogRegularEvent(string eventName, Dictionary<string, object>? args = null) => LogAllButAppmetrica(eventName, args);

    /// <summary>Sends an event that no earlier run has sent, and tells whether it did.</summary>
    public bool LogOneTimeEvent(string eventName, Dictionary<string, object>? args = null)
    {
        var logged = PlayerPrefsRepository.LoggedOnce;
        if (logged.Contains(eventName))
            return false;
        LogAllButAppmetrica(eventName, args);
        PlayerPrefsRepository.LoggedOnce = [.. logged, eventName];
        return true;
    }

    /// <param name="args">Gets the session's number, unless it brings one.</param>
    protected void LogAllButAppmetrica(string eventName, Dictionary<string, object>? args)
    {
        args ??= [];
        args.TryAdd(AnalyticsEventsRepository.GetSessionArgName(), services.SessionData.GetSessionId() + 1);
        services.Appsflyer?.LogEvent(eventName, args);
        services.Firebase?.LogEvent(eventName, args);
        FacebookRepository?.LogEvent(eventName, args);
    }

    /// <summary>Logs the important days that have not been logged yet, and returns all that now have been.</summary>
    protected HashSet<int> LogNewDays(IEnumerable<int> days, HashSet<int> logged, Action<int> log)
    {
        foreach (var day in days.Where(AnalyticsEventsRepository.GetImportantRetentionDays().Contains))
        {
            if (logged.Add(day))
                log(day);
        }

        return logged;
    }

    protected void LogAppmetricaEvent(string eventName, Dictionary<string, object>? args)
    {
        if (services.Appmetrica is null)
            Log.PublicWarning($"appmetrica is null {GetType().FullName}: {eventName}");
        else
            services.Appmetrica.LogEvent(eventName, args);
    }
}
