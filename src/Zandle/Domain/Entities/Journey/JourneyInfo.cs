namespace Kestrova.Zandle.Domain.Entities.Journey;

/// <summary>The player's journey: when it runs and the level it has come to.</summary>
public sealed class JourneyInfo(DateTime startDate, DateTime endDate, bool started, bool completed, JourneyGameSave? gameSave)
{
    /// <summary>When the journey can be started.</summary>
    public DateTime StartDate { get; } = startDate;

    /// <summary>When a started journey closes; the smallest date before that.</summary>
    public DateTime EndDate { get; } = endDate;

    public bool Started { get; } = started;

    /// <summary>The journey is over and its reward handed over.</summary>
    public bool Completed { get; set; } = completed;

    /// <summary>The current level.</summary>
    public JourneyGameSave? GameSave { get; set; } = gameSave;
}
