using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>A league as the screens show one.</summary>
/// <param name="DivisionIconPath">The path of the emblem.</param>
/// <param name="EndDate">When its season ends, in universal time.</param>
public sealed record LeagueViewModel(string Id, string DivisionIconPath, int Tier, bool IsPlayerParticipating, DateTime EndDate, string LeagueName)
{
    public static LeagueViewModel None => new("", "", 0, false, DateTime.MinValue, "") { IsNone = true };

    public bool IsNone { get; private init; }

    /// <summary>Names the league where its emblem alone would not do.</summary>
    public DivisionType Division { get; init; }
}
