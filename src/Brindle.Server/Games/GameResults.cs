using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Common.Data.Game.Service;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Games;

/// <summary>Takes the results of games, and pays for the won ones.</summary>
/// <remarks>
/// A game with people ends as its room has seen it. One against a bot is played where only its player sees it, so its result is
/// believed within bounds: it was paid for, it has come but once, and it is one that can be reached in the time since. Nobody plays
/// two games at once, so each takes time that no other took.
/// </remarks>
internal static class GameResults
{
    /// <summary>A game has begun for a moment before its payment arrives.</summary>
    private const int PaymentSeconds = 15;

    /// <summary>Whoever wins gets the tiles that are left, and no more than all there are.</summary>
    private static readonly int s_highestBonus = TileSet.Dices.Sum(static dice => dice.SideSum);

    /// <param name="isPlayedInRoom">Whether the player's game of that id is still being played in a room.</param>
    public static void Take(Call call, SendGameResultForm result, Func<string, string, bool> isPlayedInRoom)
    {
        if (!IsPossible(call, result))
            throw Refusal.Nonsense("No game ends like that.");

        call.Once(result, () =>
        {
            if (FindGame(call, result) is { } game)
            {
                Count(call, Check(call, game, result, isPlayedInRoom));
                PaidGames.Remove(call, game);
            }
            else if (IsGivenUp(result))
            {
                Count(call, result);
            }
            else
            {
                throw Refusal.NotNow("This game was not paid for.");
            }
        });
    }

    private static void Count(Call call, SendGameResultForm result)
    {
        Statistics.Count(call, result);
        Standings.Score(call, result.GameScore);
        if (result.IsWin)
            Wallet.Add(call, call.Player, CurrencyId.Chips, call.Rules.Economy.WinPrize);
    }

    private static PaidGame? FindGame(Call call, SendGameResultForm result)
    {
        if (result.PaymentId is { } payment)
            return PaidGames.Find(call, payment);

        // Older clients don't say which game it was. One that was given up may not have been paid for, and must not use up another.
        return IsGivenUp(result) ? null : PaidGames.FindLatest(call, call.Now - FindShortestTime(call, result));
    }

    /// <returns>The result that counts.</returns>
    private static SendGameResultForm Check(Call call, PaidGame game, SendGameResultForm result, Func<string, string, bool> isPlayedInRoom)
    {
        if (IsGivenUp(result))
            return result;
        if (game.Outcome is { } outcome)
        {
            // The room knows how long it was played, however late it was paid for.
            result = Correct(call, result, outcome);
            TakeTime(call, game.PaidAt - outcome.Seconds, result);
            return result;
        }

        if (isPlayedInRoom(game.Id, call.Player))
            throw Refusal.TooEarly("This game is not over.");

        // A date that was wrong when the game was paid for says nothing.
        if (call.Now - game.PaidAt is var passed && passed >= 0 && passed < FindShortestTime(call, result))
            throw TooSoon();

        TakeTime(call, game.PaidAt, result);
        return result;
    }

    /// <summary>Counts the least that the game can have taken, so that results may come late and in any order.</summary>
    private static void TakeTime(Call call, long start, SendGameResultForm result)
    {
        var former = call.Tables.Number("SELECT played_until AS value FROM players WHERE id = ?", call.Player);
        var end = new[] { start, former }.Where(time => time <= call.Now).DefaultIfEmpty().Max() + FindLeastTime(call, result);
        if (end > call.Now)
            throw TooSoon();

        call.Tables.Change("UPDATE players SET played_until = ? WHERE id = ?", end, call.Player);
    }

    private static Refusal TooSoon() => Refusal.TooEarly("No game ends so soon.");

    /// <summary>A player knows but one thing better than the room: what his win was multiplied with.</summary>
    private static SendGameResultForm Correct(Call call, SendGameResultForm result, GameOutcome outcome)
    {
        var most = outcome.IsWin ? outcome.Score * call.Rules.Economy.HighestMultiplier : outcome.Score;
        var score = Math.Min(Math.Clamp(result.GameScore, outcome.Score, most), FindHighestScore(call, outcome.Game, outcome.IsWin));
        return new(outcome.Game, outcome.Rounds, outcome.RoundsWon, outcome.Seconds, outcome.IsWin, score, result.OpponentId);
    }

    /// <summary>So long ago the game must have been paid for.</summary>
    private static long FindShortestTime(Call call, SendGameResultForm result) =>
        Math.Max(result.GameDuration - PaymentSeconds, FindLeastTime(call, result));

    private static long FindLeastTime(Call call, SendGameResultForm result) => (long)result.Rounds * call.Rules.Economy.ShortestRound;

    private static bool IsGivenUp(SendGameResultForm result) => result.Rounds == 0;

    /// <summary>The last round decides the game.</summary>
    private static bool IsPossible(Call call, SendGameResultForm result) =>
        Statistics.IsGame(result.GameType)
        && result.RoundsWins >= (result.IsWin ? 1 : 0)
        && result.RoundsWins <= (result.IsWin || IsGivenUp(result) ? result.Rounds : result.Rounds - 1)
        && result.GameDuration >= 0
        && result.GameScore >= 0
        && result.GameScore <= FindHighestScore(call, result.GameType, result.IsWin)
        && (!IsGivenUp(result) || result is { GameScore: 0, GameDuration: 0 });

    private static int FindHighestScore(Call call, string game, bool isWin)
    {
        var winScore = call.Rules.Economy.WinScores[game];
        return isWin ? (winScore + s_highestBonus) * call.Rules.Economy.HighestMultiplier : winScore;
    }
}
