namespace Kestrova.Common.Domain.Boundaries;

/// <summary>Small counters and lists kept on the device. Every property is read and written at once.</summary>
public interface IPlayerPrefsRepository
{
    /// <summary>Adds one to the counter of an event; letter case does not matter.</summary>
    void AccumulateEvent(string eventName);

    int GetEventsCount(string eventName);

    /// <summary>Unix seconds.</summary>
    long AppFirstOpenTime { get; set; }

    int LastTrackedNDayOfSentAdRevenue { get; set; }

    bool IsAdRevenueSendingScriptFailed { get; set; }

    int GamesStarted { get; set; }

    int GamesPlayed { get; set; }

    int GamesWon { get; set; }

    int GamesLost { get; set; }

    HashSet<int> LoggedNDays { get; set; }

    HashSet<int> LoggedRDays { get; set; }

    HashSet<int> LoggedSDays { get; set; }

    /// <summary>Events that are logged once in the life of an installation.</summary>
    List<string> LoggedOnce { get; set; }
}
