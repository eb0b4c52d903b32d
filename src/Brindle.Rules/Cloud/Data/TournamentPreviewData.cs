/*
 * Pairs a tournament's id with its name; only the id decides validity, so the name may be null.
 */
using System.Diagnostics.CodeAnalysis;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A tournament by name.</summary>
public sealed record TournamentPreviewData
{
    [AllowNull]
    public string TourneyId { get; init => field = value ?? ""; } = "";

    public string? TourneyName { get; init; }

    public bool IsValid => TourneyId.Length > 0;
}
