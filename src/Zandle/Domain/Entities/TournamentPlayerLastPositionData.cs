/*
 * Keeps a player's two leaderboard places for one season as JSON text and reads them back through
 * a source-generated serializer context. The attributes fix the stored names, so properties can be
 * renamed without losing saved text, but changing an attribute's name would.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Kestrova.Zandle.Domain.Entities;

/// <summary>The places at which a player was last shown in a season.</summary>
public sealed record TournamentPlayerLastPositionData(
    [property: JsonPropertyName("_playerId")] string PlayerId,
    [property: JsonPropertyName("_tournamentSeasonId")] string TournamentSeasonId,
    [property: JsonPropertyName("_totalScorePosition")] int TotalScorePosition,
    [property: JsonPropertyName("_bestScorePosition")] int BestScorePosition)
{
    public static TournamentPlayerLastPositionData Empty { get; } = new("", "", 0, 0);

    /// <summary>
    /// The JSON literal null deserializes to null, which is turned into the same exception type
    /// that malformed text raises.
    /// </summary>
    public static TournamentPlayerLastPositionData FromJson(string json) =>
        JsonSerializer.Deserialize(json, TournamentPositionsJsonContext.Default.TournamentPlayerLastPositionData)
        ?? throw new JsonException("The text holds no positions.");

    public string ToJson() => JsonSerializer.Serialize(this, TournamentPositionsJsonContext.Default.TournamentPlayerLastPositionData);
}

[JsonSerializable(typeof(TournamentPlayerLastPositionData))]
internal sealed partial class TournamentPositionsJsonContext : JsonSerializerContext;
