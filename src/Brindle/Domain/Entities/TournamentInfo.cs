namespace Kestrova.Common.Domain.Entities;

/// <summary>A periodic ranking with prizes.</summary>
/// <param name="tourneyClass">Which ranking it is.</param>
/// <param name="period">How long it lasts, as the cloud says.</param>
/// <param name="target">What is ranked, as the cloud names it.</param>
/// <param name="awards">The prizes by place.</param>
public sealed class TournamentInfo(
    string id, string name, TournamentClass tourneyClass, int groupQuantity, int period, DateTime startDate, DateTime endDate, bool playerParticipating, string target, List<Award>? awards)
    : BaseTournamentInfo(id, name)
{
    public TournamentClass TourneyClass { get; } = tourneyClass;

    public int GroupQuantity { get; } = groupQuantity;

    public int Period { get; } = period;

    public DateTime StartDate { get; } = startDate;

    public DateTime EndDate { get; } = endDate;

    public bool PlayerParticipating { get; } = playerParticipating;

    public string Target { get; } = target;

    public List<Award> Awards { get; } = awards ?? [];
}
