/*
 * Holds one inbox message with its event name, its payload and optional tournament or league
 * details. The message's validity rests on its id alone and each nested part has its own test, so
 * a valid message may still have nothing to show.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Data;

/// <summary>A message in a player's inbox.</summary>
public sealed record MessageData
{
    [AllowNull]
    public string Id { get; init => field = value ?? ""; } = "";

    public long ReceivedAt { get; init; }

    public bool IsRead { get; init; }

    /// <summary>One of <see cref="Constants.InboxMessageEventId"/>.</summary>
    [JsonPropertyName("event")]
    public string? EventId { get; init; }

    public InboxPayloadData? Payload { get; init; }

    public TournamentPreviewData? TourneyInfo { get; init; }

    public LeaguePreviewData? ActiveLeagueInfo { get; init; }

    public LeaguePreviewData? PrevLeagueInfo { get; init; }

    /// <summary>
    /// A payload with an empty title or text counts as absent, even when it brings awards.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Payload))]
    public bool HasPayload => Payload is { IsValid: true };

    [MemberNotNullWhen(true, nameof(TourneyInfo))]
    public bool HasTournamentInfo => TourneyInfo is { IsValid: true };

    /// <summary>
    /// The league's id is LeagueId, or OwnId when LeagueId is null; if that is empty, the league
    /// counts as absent.
    /// </summary>
    [MemberNotNullWhen(true, nameof(ActiveLeagueInfo))]
    public bool HasActiveLeagueInfo => ActiveLeagueInfo is { IsValid: true };

    [MemberNotNullWhen(true, nameof(PrevLeagueInfo))]
    public bool HasPrevLeagueInfo => PrevLeagueInfo is { IsValid: true };

    public bool IsValid => Id.Length > 0;
}
