namespace Kestrova.Core.Cloud.Forms;

/// <summary>Plays a mini-game.</summary>
public sealed class PlayMiniGameForm(string? miniGameId, string? prizeId) : OnceOnlyForm
{
    public string? MiniGameId { get; init; } = miniGameId;

    public string? PrizeId { get; init; } = prizeId;
}
