namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What the home page tells of the journey, which is in exactly one of its states.</summary>
/// <param name="StartDate">When it can be started, in universal time.</param>
/// <param name="EndDate">When it closes once it was started.</param>
public sealed record JourneyInfoViewModel(
    bool IsAnnounced, bool IsAvailable, bool IsRunning, bool IsCompleted, int CurrentLevel, DateTime StartDate, DateTime EndDate);
