namespace Kestrova.Common.Domain.Entities.Game;

/// <summary>How a match ended for the player of this device.</summary>
public sealed record GameResult
{
    public GameId PlayedGame { get; init; }

    public required GameState ResultState { get; init; }

    public bool IsWin { get; init; }

    public int GameScore { get; init; }

    /// <summary>The score after the win's multiplier.</summary>
    public int FinalGameScore { get; init; }

    public float OnWinScoreMultiplier { get; init; } = 1;

    public int TotalRouns { get; init; }

    public int RoundsWon { get; init; }

    public TimeSpan GameDuration { get; init; }

    public string OpponentFirebasePlayerId { get; init; } = "";
}
