using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Presentation.Models;

/// <summary>One league of the ladder.</summary>
/// <param name="DivisionIconPath">The path of the emblem.</param>
public sealed record PlayerLeagueOverviewViewModel(PlayerLeagueState LeagueState, string DivisionIconPath, string LeagueName, int Tier)
{
    /// <summary>Names the league where its emblem alone would not do.</summary>
    public DivisionType Division { get; init; }
}
