/*
 * Holds a league group's ranking and the season it belongs to. Null texts become empty on reading,
 * while League and Results stay nullable and have their own tests.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>The ranking of a league's group.</summary>
public sealed record LeagueResultData
{
    public int Season { get; init; }

    [AllowNull]
    public string LeagueId { get; init => field = value ?? ""; } = "";

    [AllowNull]
    public string GroupId { get; init => field = value ?? ""; } = "";

    [AllowNull]
    public string Type { get; init => field = value ?? ""; } = "";

    public LeagueDetailsData? League { get; init; }

    [JsonPropertyName("result")]
    public IReadOnlyList<LeaguePlayerResultData>? Results { get; init; }

    [MemberNotNullWhen(true, nameof(League))]
    public bool HasLeague => League is not null;

    [MemberNotNullWhen(true, nameof(Results))]
    public bool HasResults => Results is { Count: > 0 };

    /// <summary>
    /// Only the league id counts: a valid result may lack League or Results, so check HasLeague and
    /// HasResults before using them.
    /// </summary>
    public bool IsValid => LeagueId.Length > 0;
}
