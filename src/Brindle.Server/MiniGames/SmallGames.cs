/*
 * Lists the small games and plays them by the house rules. The public Play finds the game and runs
 * the private one through call.Once, which checks the wait, takes the price, stores when the next
 * play may begin, then draws the prize and credits it. Get and Play share AvailableAt, so the time
 * shown is the time enforced.
 */
using System.Text.Json;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Economy;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Brindle.Server.MiniGames;

/// <summary>The small games between the games: free chips, the day's bonus, cards and the jackpot.</summary>
internal static class SmallGames
{
    /// <summary>
    /// Without an id all games are listed; an unknown id gives an empty list, whereas Play refuses
    /// it.
    /// </summary>
    public static GetMiniGamesInfoResponse Get(Call call, GetMiniGamesForm form) => new()
    {
        Result =
        [
            .. call.Rules.MiniGames
                .Where(game => string.IsNullOrEmpty(form.MiniGameId) || game.Id == form.MiniGameId)
                .Select(game => new MiniGameData
                {
                    Id = game.Id,
                    AvailableAt = AvailableAt(call, game),
                    Prices = game.Price,
                    Prizes = [.. game.Prizes.Select(prize => prize.Data)],
                }),
        ],
    };

    /// <summary>The prize is drawn here, whichever one the client names.</summary>
    public static PlayMiniGameResponse Play(Call call, PlayMiniGameForm form)
    {
        var game = call.Rules.MiniGames.FirstOrDefault(game => game.Id == form.MiniGameId) ?? throw Refusal.Unknown("mini-game");
        // The prize goes through Once as JSON text, and the answer is built from the text that
        // Once returns, not from the draw directly.
        var won = call.Once(form, () => JsonSerializer.Serialize(Play(call, game), CloudJson.Default.MoneyData));
        return new() { Result = JsonSerializer.Deserialize(won, CloudJson.Default.MoneyData) };
    }

    private static MoneyData Play(Call call, SmallGameRules game)
    {
        // Comes before payment, so a play that is too early costs nothing. With a wait of 60, a
        // play at 1000 stores 1060: 1059 is refused, 1060 is allowed.
        if (AvailableAt(call, game) > call.Now)
            throw Refusal.NotNow("It is too early to play again.");

        foreach (var price in game.Price)
            Wallet.Pay(call, price.CurrencyId!, price.Amount);

        call.Tables.Change(
            "INSERT OR REPLACE INTO mini_games (player, game, available_at) VALUES (?, ?, ?)", call.Player, game.Id, call.Now + game.WaitSeconds);
        var prize = Draw(game.Prizes);
        Wallet.Add(call, call.Player, prize.CurrencyId, prize.Amount);
        return new() { CurrencyId = prize.CurrencyId, Amount = prize.Amount };
    }

    private static SmallGamePrize Draw(IReadOnlyList<SmallGamePrize> prizes)
    {
        // Chances are weights relative to their sum and need not add up to 100. The ticket runs
        // from 0 to the sum less one.
        var ticket = Random.Shared.Next(prizes.Sum(prize => prize.Chance));
        // The ticket shrinks by each chance in turn until it falls below zero. With chances 50, 30
        // and 20, ticket 65 becomes 15, then -15, and takes the second prize. A chance of 0 is
        // never drawn, and an empty list makes First throw.
        return prizes.First(prize => (ticket -= prize.Chance) < 0);
    }

    /// <remarks>A wait longer than the game's own comes from a clock that was wrong, and is forgotten.</remarks>
    private static long AvailableAt(Call call, SmallGameRules game) => call.Tables.Number(
        "SELECT available_at AS value FROM mini_games WHERE player = ? AND game = ? AND available_at <= ?",
        call.Player,
        game.Id,
        call.Now + game.WaitSeconds);
}
