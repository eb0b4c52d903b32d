/*
 * Lists the mini-games with the time from which each can be played, and plays them. The public
 * Play finds the game's rules and calls the private one inside call.Once, which checks the time,
 * takes the price, notes the play and credits what was won. The row in mini_games links one play
 * to the next: it holds when the game opens again and how many plays the day has seen, which
 * decides the prizes that Draw picks from.
 */
using System.Text.Json;
using Kestrova.Brindle.Server.Calls;
using Kestrova.Core.Cloud;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>The mini-games between the games: free chips, the day's bonus, cards and the jackpot.</summary>
internal static class MiniGames
{
    private const int DaySeconds = 24 * 60 * 60;

    /// <summary>However far somebody has come, so many prizes stay to be drawn from.</summary>
    private const int SmallestChoice = 3;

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
                    Prizes = game.AllPrizes,
                }),
        ],
    };

    /// <summary>The prize is drawn here, whichever one the client names.</summary>
    public static PlayMiniGameResponse Play(Call call, PlayMiniGameForm form)
    {
        var game = call.Rules.MiniGames.FirstOrDefault(game => game.Id == form.MiniGameId) ?? throw Refusal.Unknown("mini-game");
        // The prize passes through call.Once as JSON, and the answer is read from the text that
        // comes back. Extra is not in it, but comes from the rules.
        var won = call.Once(form, () => JsonSerializer.Serialize(Play(call, game, form.HasWatchedFullAd), CloudJson.Default.MoneyData));
        return new()
        {
            Result = JsonSerializer.Deserialize(won, CloudJson.Default.MoneyData),
            Extra = game.Extra is { } extra ? new() { CurrencyId = extra.CurrencyId, Amount = extra.Amount } : null,
        };
    }

    private static MoneyData Play(Call call, MiniGameRules game, bool hasWatchedFullAd)
    {
        if (AvailableAt(call, game) > call.Now)
            throw Refusal.NotNow("It is too early to play again.");

        // Each entry is charged, unlike in Shop.Buy, where the prices are alternatives. Pay throws
        // when money is short, before the play is noted.
        foreach (var price in game.Price)
            Wallet.Pay(call, price.CurrencyId!, price.Amount);

        var day = call.Now / DaySeconds;
        var plays = (int)call.Tables.Number("SELECT plays AS value FROM mini_games WHERE player = ? AND game = ? AND day = ?", call.Player, game.Id, day);
        // The day's last play closes the game until the next multiple of 86400 seconds: at 100000,
        // in day 1, until 172800. With PlaysADay at 0 this never happens, as plays + 1 is at least
        // 1.
        call.Tables.Change(
            "INSERT OR REPLACE INTO mini_games (player, game, available_at, day, plays) VALUES (?, ?, ?, ?, ?)",
            call.Player,
            game.Id,
            plays + 1 == game.PlaysADay ? (day + 1) * DaySeconds : call.Now + game.WaitSeconds,
            day,
            plays + 1);
        var prize = Draw(GetChoice(game, plays, hasWatchedFullAd));
        Wallet.Add(call, call.Player, prize.CurrencyId, prize.Amount);
        if (game.Extra is { } extra)
            Wallet.Add(call, call.Player, extra.CurrencyId, extra.Amount);
        return new() { CurrencyId = prize.CurrencyId, Amount = prize.Amount };
    }

    private static List<MiniGamePrize> GetChoice(MiniGameRules game, int plays, bool hasWatchedFullAd)
    {
        var prizes = game.Prizes.Where(prize => !hasWatchedFullAd || prize.Amount > game.FloorAfterFullAd).ToList();
        if (game.FirstChoice == 0)
            return prizes;

        // Each step up takes one play more than the one before.
        var steps = 0;
        // Finds the first step whose triangular number reaches plays: 0 plays give step 0, 1 gives
        // 1, 2 and 3 give 2, 4 to 6 give 3.
        while (steps * (steps + 1) / 2 < plays)
            steps++;
        // The window moves up and widens: with ten prizes, FirstChoice 3 and 4 earlier plays, step
        // 3 skips three prizes and takes six, the fourth to the ninth.
        return [.. prizes.Skip(Math.Min(steps, prizes.Count - SmallestChoice)).Take(game.FirstChoice + steps)];
    }

    private static MiniGamePrize Draw(IReadOnlyList<MiniGamePrize> prizes)
    {
        // With chances 5, 3 and 2 the ticket is 0 to 9. A 6 falls to 1 and then to -2, so the
        // second prize is drawn. A chance of 0 is never drawn.
        var ticket = Random.Shared.Next(prizes.Sum(prize => prize.Chance));
        return prizes.First(prize => (ticket -= prize.Chance) < 0);
    }

    /// <remarks>A wait longer than the game's own comes from a clock that was wrong, and is forgotten.</remarks>
    private static long AvailableAt(Call call, MiniGameRules game) => call.Tables.Number(
        "SELECT available_at AS value FROM mini_games WHERE player = ? AND game = ? AND available_at <= ?",
        call.Player,
        game.Id,
        call.Now + (game.PlaysADay > 0 ? Math.Max(game.WaitSeconds, DaySeconds) : game.WaitSeconds));
}
