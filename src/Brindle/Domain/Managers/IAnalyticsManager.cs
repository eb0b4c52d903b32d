namespace Kestrova.Common.Domain.Managers;

/// <summary>Reports what happens in the tile game to every service that counts it.</summary>
public interface IAnalyticsManager
{
    void LogRegularEvent(string eventName, Dictionary<string, object>? args = null);

    /// <summary>Reports an event once in the life of an installation, and tells whether this was the time.</summary>
    bool LogOneTimeEvent(string eventName, Dictionary<string, object>? args = null);
}
