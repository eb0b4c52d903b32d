using Kestrova.Core.Extentions;

namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>How a round ended.</summary>
public class RoundResult : ICloneable
{
    public required int Round { get; init; }

    /// <summary>Seconds on the game's clock.</summary>
    public float RoundEndTime { get; init; }

    public EndRoundReasonVariant Reason { get; init; }

    public required string WinnerId { get; init; }

    /// <summary>What the winner gets for the others' tiles.</summary>
    public int WinnerScore { get; init; }

    public string? FirstMovePlayerId { get; init; }

    /// <summary>The points made during the round.</summary>
    public IReadOnlyList<PlayerScore> PlayersRoundScore { get; init; } = [];

    /// <summary>The points before the round.</summary>
    public IReadOnlyList<PlayerScore> PlayerTotalScore { get; init; } = [];

    /// <summary>The pips left in each hand.</summary>
    public IReadOnlyList<PlayerScore> PlayerDicesScore { get; init; } = [];

    /// <summary>The points of the round with what the winner gets at its end.</summary>
    public int GetPlayerFullRoundScore(string id) => ScoreOf(PlayersRoundScore, id) + (id == WinnerId ? WinnerScore : 0);

    /// <summary>The points after the round.</summary>
    public int GetPlayerScore(string id) => ScoreOf(PlayerTotalScore, id) + GetPlayerFullRoundScore(id);

    public int GetPlayerDicesScore(string id) => ScoreOf(PlayerDicesScore, id);

    public virtual object Clone() => new RoundResult
    {
        Round = Round,
        RoundEndTime = RoundEndTime,
        Reason = Reason,
        WinnerId = WinnerId,
        WinnerScore = WinnerScore,
        FirstMovePlayerId = FirstMovePlayerId,
        PlayersRoundScore = PlayersRoundScore.CloneCollection(),
        PlayerTotalScore = PlayerTotalScore.CloneCollection(),
        PlayerDicesScore = PlayerDicesScore.CloneCollection(),
    };

    private static int ScoreOf(IReadOnlyList<PlayerScore> scores, string id) => scores.FirstOrDefault(score => score.OwnerId == id)?.Score ?? 0;
}
