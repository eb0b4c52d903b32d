namespace Kestrova.Core.Analytics;

/// <summary>Remembers the days on which the game was played, and tells how faithfully the player returns.</summary>
public interface IDayTracker
{
    void Track(DateTime dateTime);

    /// <summary>Tracks the days of several moments, given as date-time ticks.</summary>
    void TrackByTicks(IEnumerable<long>? days);

    /// <summary>Whole days since the first day played.</summary>
    int GetCurrentNDay();

    /// <summary>Every day played, as its distance from the first.</summary>
    List<int> GetNDayRetentions();

    /// <summary>How many days in a row were played, up to the latest.</summary>
    int GetSDayRetention();

    /// <summary>On how many days the player came back.</summary>
    int GetRDayRetention();
}
