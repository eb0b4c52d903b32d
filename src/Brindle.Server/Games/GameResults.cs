using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Competitions;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Brindle.Server.Games;

/// <summary>Takes the results of games, and pays for the won ones.</summary>
/// <remarks>
/// A game against a bot is played where only its player sees it, so its result is believed within bounds: only a game that was
/// paid for can be won, and only once.
/// </remarks>
internal static class GameResults
{
    private const int MostRounds = 1000;
    private const int LongestGame = 24 * 60 * 60;

    /// <summary>Notes that the player has paid for a game.</summary>
    public static void Expect(Call call) =>
        call.Tables.Change("UPDATE players SET unfinished_games = unfinished_games + 1 WHERE id = ?", call.Player);

    public static void Take(Call call, SendGameResultForm result)
    {
        if (!IsPossible(call, result))
            throw Refusal.Nonsense("No game ends like that.");

        call.Once(result, () =>
        {
            // A game that its player left may not have been paid for, and must not use up what he paid for the next one.
            var wasPaid = result.Rounds > 0 && TryFinish(call);
            if (!wasPaid && (result.IsWin || result.GameScore > 0))
                throw Refusal.NotNow("This game was not paid for.");

            Statistics.Count(call, result);
            Standings.Score(call, result.GameScore);
            if (result.IsWin)
                Wallet.Add(call, call.Player, CurrencyId.Chips, call.Rules.Economy.WinPrize);
        });
    }

    private static bool TryFinish(Call call) =>
        call.Tables.Change("UPDATE players SET unfinished_games = unfinished_games - 1 WHERE id = ? AND unfinished_games > 0", call.Player) > 0;

    private static bool IsPossible(Call call, SendGameResultForm result) =>
        Statistics.IsGame(result.GameType)
        && result.Rounds is >= 0 and <= MostRounds
        && result.RoundsWins >= 0 && result.RoundsWins <= result.Rounds
        && result.GameDuration is >= 0 and <= LongestGame
        && result.GameScore >= 0 && result.GameScore <= call.Rules.Economy.HighestScore;
}
