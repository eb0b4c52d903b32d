namespace Kestrova.Common.Domain.Boundaries;

/// <summary>An analytics service that events can be sent to.</summary>
public interface IEventsRepository
{
    void LogEvent(string eventName, Dictionary<string, object>? args);
}

/// <summary>The app-metrics service.</summary>
public interface IAppmetricaRepository : IEventsRepository;

/// <summary>The attribution service.</summary>
public interface IAppsflyerRepository : IEventsRepository;

/// <summary>The cloud back end's analytics.</summary>
public interface IFirebaseRepository : IEventsRepository;

/// <summary>The social network's app events.</summary>
public interface IFacebookRepository : IEventsRepository
{
    /// <summary>Sends the event from server to server, where no other app on the device can hold it back.</summary>
    void LogConversionEvent(string eventName, Dictionary<string, object>? args);
}
