using Kestrova.Common.Domain.Entities.Game;

namespace Kestrova.Brindle.Server.Games;

/// <summary>How a game in a room ended for one of its players.</summary>
/// <param name="Score">Without a multiplier.</param>
internal sealed record GameOutcome(string Game, bool IsWin, int Score, int Rounds, int RoundsWon, int Seconds)
{
    public static GameOutcome Of(GameState game, string player, TimeSpan duration) => new(
        GameIdConverter.ToCloud(game.Game),
        game.RoundResults[^1].WinnerId == player,
        game.GetPlayerTotalScore(player),
        game.RoundResults.Count,
        game.RoundResults.Count(round => round.WinnerId == player),
        (int)duration.TotalSeconds);
}
