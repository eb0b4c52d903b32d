/*
 * Holds totals for one game type as read from JSON; a record without a type is invalid, whatever
 * its numbers.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A player's totals in one kind of game.</summary>
public sealed record GameStatisticsData
{
    /// <summary>
    /// A JSON null is accepted and stored as an empty string, so the length test in IsValid needs
    /// no null check.
    /// </summary>
    [JsonPropertyName("type"), AllowNull]
    public string StatisticsType { get; init => field = value ?? ""; } = "";

    public int GamesPlayed { get; init; }

    public int GamesWon { get; init; }

    public int GamesLost { get; init; }

    public int RoundsPlayed { get; init; }

    public int RoundsWon { get; init; }

    public int RoundsLost { get; init; }

    public int TotalScore { get; init; }

    public int MaxScore { get; init; }

    public int TimeInGame { get; init; }

    public bool IsValid => StatisticsType.Length > 0;
}
