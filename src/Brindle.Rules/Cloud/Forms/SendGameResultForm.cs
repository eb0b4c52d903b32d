using System.Text.Json.Serialization;

namespace Kestrova.Core.Cloud.Forms;

/// <summary>Reports a finished match.</summary>
public sealed class SendGameResultForm(string? gameType, int rounds, int roundsWins, int gameDuration, bool isWin, int gameScore, string? opponentId) : OnceOnlyForm
{
    public string? GameType { get; init; } = gameType;

    public int Rounds { get; init; } = rounds;

    public int RoundsWins { get; init; } = roundsWins;

    public int GameDuration { get; init; } = gameDuration;

    public bool IsWin { get; init; } = isWin;

    public int GameScore { get; init; } = gameScore;

    public string? OpponentId { get; init; } = opponentId;

    /// <summary>The request that paid for the match; none where nothing was paid, and from older clients.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingNull)]
    public string? PaymentId { get; init; }
}
