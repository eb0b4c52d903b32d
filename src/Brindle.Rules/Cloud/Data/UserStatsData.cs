using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player's totals in every kind of game.</summary>
public sealed record UserStatsData
{
    public IReadOnlyList<GameStatisticsData>? Stats { get; init; }

    [MemberNotNullWhen(true, nameof(Stats))]
    public bool IsValid => Stats is not null;
}
