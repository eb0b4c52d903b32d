/*
 * Sends each event to all analytics services, with the session number added. One-time events take
 * the same path, after a check against the names stored in the player preferences.
 */
using Kestrova.Common.Data.Repositories;
using Kestrova.Common.Domain.Boundaries;

namespace Kestrova.Common.Domain.Managers;

/// <inheritdoc cref="IAnalyticsManager"/>
/// <param name="appmetrica">Also gets a copy of each event of a player's first session.</param>
public sealed class AnalyticsManager(
    IEventsRepository appmetrica,
    IReadOnlyList<IEventsRepository> otherServices,
    IPlayerPrefsRepository playerPrefs,
    ISessionDataRepository sessionData) : IAnalyticsManager
{
    private const string SessionArg = "session";

    public AnalyticsManager() : this(
        new AppmetricaRepositrory(),
        [new AppsflyerRepository(), new FirebaseRepository(), new FacebookRepository()],
        new PlayerPrefsRepository(),
        new BrindleSessionDataRepository())
    {
    }

    public void LogRegularEvent(string eventName, Dictionary<string, object>? args = null)
    {
        args ??= [];
        // Sessions are counted from 0 and reported from 1. The entry goes into the caller's own
        // dictionary, and a session value already there is kept.
        args.TryAdd(SessionArg, sessionData.GetSessionId() + 1);
        foreach (var service in (IEventsRepository[])[appmetrica, .. otherServices])
            service.LogEvent(eventName, args);

        // The copy has a lower-case name: "GameWon" is also sent as "fs_gamewon".
        if (sessionData.IsFirstSession())
            appmetrica.LogEvent($"fs_{eventName}".ToLowerInvariant(), args);
    }

    public bool LogOneTimeEvent(string eventName, Dictionary<string, object>? args = null)
    {
        var logged = playerPrefs.LoggedOnce;
        if (logged.Contains(eventName))
            return false;

        LogRegularEvent(eventName, args);
        // Stored only after the event was sent, so an exception on the way leaves it open for
        // another try.
        playerPrefs.LoggedOnce = [.. logged, eventName];
        return true;
    }
}
