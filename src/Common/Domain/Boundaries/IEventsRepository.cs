namespace Kestrova.Common.Domain.Boundaries;

/// <summary>An analytics service that events can be sent to.</summary>
public interface IEventsRepository
{
    void LogEvent(string eventName, Dictionary<string, object>? args);
}
