/*
 * Loads mini games with their prices and prizes into the local database, reads them back as domain
 * objects, and plays a game on the server. Load takes a cloud name, or null for all games, and
 * that choice also decides whether Save clears the table first. Playing changes no game data; it
 * books the cost and the winnings on the stored balance and then tells the observers of the
 * balance.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Database.Entries;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class MiniGamesRepository : IMiniGamesRepository
{
    public async Task<List<MiniGame>> GetMiniGames(LoadingMode loadingMode)
    {
        if (loadingMode == LoadingMode.Remote)
            await Load(null);
        return Read(CommonDatabase.MiniGames.SelectMiniGames());
    }

    public async Task<MiniGame?> GetMiniGame(LoadingMode loadingMode, MiniGameId miniGame)
    {
        // Without a name the server would tell of all games.
        if (CloudNames.MiniGameIdQueryMapper.Map(miniGame) is not { } id)
            return null;

        if (loadingMode == LoadingMode.Remote)
            await Load(id);
        // Read gives one game for each entry, so a list of one always has an element at index 0.
        return CommonDatabase.MiniGames.SelectMiniGame(id) is { } entry ? Read([entry])[0] : null;
    }

    public Task<MiniGamePlayResult> PlayMiniGame(
        MiniGameId miniGame, CurrencyId paymentCurrency, long paymentAmount, string? prizeId, string? playId = null, bool hasWatchedFullAd = false)
    {
        var form = new PlayMiniGameForm(CloudNames.MiniGameIdQueryMapper.Map(miniGame), prizeId)
        {
            RequestId = playId,
            HasWatchedFullAd = hasWatchedFullAd,
        };
        // The booking happens within the same wallet turn as the request. Otherwise a balance
        // loaded in between could already contain this play, and it would be counted twice.
        return RequestsInTurn.Wallet.Run(async () =>
        {
            var answer = await BrindleCloudServices.MiniGames.Play(form).Send();
            // Without a prize in the answer nothing is booked, not even the payment.
            if (answer.Result is { } prize)
                UpdateLocalBalance(paymentCurrency, paymentAmount, answer.Extra is { } extra ? [prize, extra] : [prize]);
            return MiniGamePlayResultMapper.Map(answer);
        });
    }

    private static async Task Load(string? id)
    {
        if (await BrindleCloudServices.MiniGames.GetInfo(new(id)).Send() is { Result: { } miniGames })
            Save(miniGames, deleteAll: id is null);
    }

    /// <summary>
    /// Prices and prizes are read once and grouped by game in memory, instead of being queried for
    /// each game. A lookup gives an empty sequence for an unknown key, so a game without prizes
    /// gets an empty list.
    /// </summary>
    private static List<MiniGame> Read(List<BaseMiniGameEntry> entries)
    {
        var prizes = CommonDatabase.MiniGamesPrizes.SelectPrizes().ToLookup(static prize => prize.MiniGameId);
        var prices = CommonDatabase.MiniGamesPrices.SelectPrices().ToLookup(static price => price.MiniGameId);
        return entries.ConvertAll(entry => MiniGameMapper.Map(entry, [.. prizes[entry.Id]], [.. prices[entry.Id]]));
    }

    private static void Save(IReadOnlyList<MiniGameData> miniGames, bool deleteAll) => CacheWriter.Write(() =>
    {
        // An answer about a single game must leave the others in place, so only a load of all
        // games clears the table. That also removes games the server no longer lists.
        if (deleteAll)
            CommonDatabase.MiniGames.DeleteMiniGames();
        foreach (var miniGame in miniGames)
        {
            var prices = miniGame.Prices ?? [];
            var prizes = miniGame.Prizes ?? [];
            CommonDatabase.MiniGames.InsertMiniGame(BaseMiniGameEntryMapper.Map(miniGame));
            CommonDatabase.Currency.InsertCurrencies([.. prices.Select(static price => price.CurrencyId ?? ""), .. prizes.Select(static prize => prize.CurrencyId)]);
            CommonDatabase.MiniGamesPrices.DeletePrices(miniGame.Id);
            CommonDatabase.MiniGamesPrices.InsertPrices(prices.Select(price => MiniGamePriceEntryMapper.Map(price, miniGame.Id)));
            CommonDatabase.MiniGamesPrizes.DeletePrizes(miniGame.Id);
            CommonDatabase.MiniGamesPrizes.InsertPrizes(prizes.Select(prize => MiniGamePrizeEntryMapper.Map(prize, miniGame.Id)));
        }
    });

    /// <summary>Books what the play has cost and won, until the wallet is loaded again.</summary>
    private static void UpdateLocalBalance(CurrencyId paymentCurrency, long paymentAmount, IReadOnlyList<MoneyData> prizes)
    {
        // Amounts are added as differences, not set. Paying 50 and winning 20 and 5 in the same
        // currency books +20, +5 and -50, which lowers the balance by 25. A free play, or a
        // currency without a cloud name, books only the prizes.
        var isSaved = CacheWriter.Write(() =>
        {
            foreach (var prize in prizes)
                CommonDatabase.Balance.UpdateAddPlayerBalance(ClientData.PlayerId, prize.CurrencyId, prize.Amount);
            if (paymentAmount > 0 && CloudNames.CurrencyIdQueryMapper.Map(paymentCurrency) is { } payment)
                CommonDatabase.Balance.UpdateAddPlayerBalance(ClientData.PlayerId, payment, -paymentAmount);
        });
        // Observers are told after the write has ended, and only if it succeeded.
        if (isSaved)
            CommonDatabase.Balance.NotifyDataSetChanged();
    }
}
