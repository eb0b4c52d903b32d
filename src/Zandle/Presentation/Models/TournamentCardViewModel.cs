namespace Kestrova.Zandle.Presentation.Models;

/// <summary>What the home page tells of a tournament's season.</summary>
public sealed class TournamentCardViewModel(string title, DateTime startDate, DateTime endDate)
{
    public string Title { get; } = title;

    public DateTime StartDate { get; } = startDate;

    public DateTime EndDate { get; } = endDate;

    /// <summary>Becomes true on the card itself when the season starts while it is shown.</summary>
    public bool IsRunning { get; set; }

    public bool IsAnnounced { get; init; }

    public int PlayerScore { get; init; }

    public bool PlayerRegisteredInTournament { get; init; }

    public bool NotificationActive { get; init; }
}
