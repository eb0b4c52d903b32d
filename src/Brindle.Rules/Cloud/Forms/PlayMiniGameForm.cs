using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Plays a mini-game.</summary>
public sealed class PlayMiniGameForm(string? miniGameId, string? prizeId) : OnceOnlyForm
{
    public string? MiniGameId { get; init; } = miniGameId;

    /// <summary>What the client would like. The server draws the prize itself.</summary>
    public string? PrizeId { get; init; } = prizeId;

    /// <summary>The player has watched an ad that can not be skipped, for which some games keep back their small prizes.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public bool HasWatchedFullAd { get; init; }
}
