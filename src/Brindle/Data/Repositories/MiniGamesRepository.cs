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
        if (MiniGameIdQueryMapper.Default.Map(miniGame) is not { } id)
            return null;

        if (loadingMode == LoadingMode.Remote)
            await Load(id);
        return CommonDatabase.MiniGames.SelectMiniGame(id) is { } entry ? Read([entry])[0] : null;
    }

    public Task<MiniGamePlayResult> PlayMiniGame(
        MiniGameId miniGame, CurrencyId paymentCurrency, long paymentAmount, string? prizeId, string? playId = null)
    {
        var form = new PlayMiniGameForm(MiniGameIdQueryMapper.Default.Map(miniGame), prizeId) { RequestId = playId };
        return RequestsInTurn.Wallet.Run(async () =>
        {
            var answer = await BrindleCloudServices.MiniGames.Play(form).Send();
            if (answer.IsSuccess)
                UpdateLocalBalance(paymentCurrency, paymentAmount, answer.Result);
            return MiniGamePlayResultMapper.Default.Map(answer);
        });
    }

    private static async Task Load(string? id)
    {
        var answer = await BrindleCloudServices.MiniGames.GetInfo(new GetMiniGamesForm(id)).Send();
        if (answer.IsSuccess)
            Save(answer.Result, deleteAll: id is null);
    }

    private static List<MiniGame> Read(List<BaseMiniGameEntry> entries)
    {
        var prizes = CommonDatabase.MiniGamesPrizes.SelectPrizes().ToLookup(static prize => prize.MiniGameId);
        var prices = CommonDatabase.MiniGamesPrices.SelectPrices().ToLookup(static price => price.MiniGameId);
        return entries.ConvertAll(entry => MiniGameMapper.Default.Map(entry, [.. prizes[entry.Id]], [.. prices[entry.Id]]));
    }

    private static void Save(IReadOnlyList<MiniGameData> miniGames, bool deleteAll) => ApplicationDatabase.TryWrite(() =>
    {
        if (deleteAll)
            CommonDatabase.MiniGames.DeleteMiniGames();
        foreach (var miniGame in miniGames)
        {
            var prices = miniGame.Prices ?? [];
            var prizes = miniGame.Prizes ?? [];
            CommonDatabase.MiniGames.InsertMiniGame(BaseMiniGameEntryMapper.Default.Map(miniGame));
            CommonDatabase.Currency.InsertCurrencies([.. prices.Select(static price => price.CurrencyId ?? ""), .. prizes.Select(static prize => prize.CurrencyId)]);
            CommonDatabase.MiniGamesPrices.DeletePrices(miniGame.Id);
            CommonDatabase.MiniGamesPrices.InsertPrices(prices.Select(price => MiniGamePriceEntryMapper.Default.Map(price, miniGame.Id)));
            CommonDatabase.MiniGamesPrizes.DeletePrizes(miniGame.Id);
            CommonDatabase.MiniGamesPrizes.InsertPrizes(prizes.Select(prize => MiniGamePrizeEntryMapper.Default.Map(prize, miniGame.Id)));
        }
    });

    /// <summary>Books what the play has cost and won, until the wallet is loaded again.</summary>
    private static void UpdateLocalBalance(CurrencyId paymentCurrency, long paymentAmount, MoneyData prize)
    {
        var isSaved = ApplicationDatabase.TryWrite(() =>
        {
            CommonDatabase.Balance.UpdateAddPlayerBalance(ClientData.PlayerId, prize.CurrencyId, prize.Amount);
            if (paymentAmount > 0 && CurrencyIdQueryMapper.Default.Map(paymentCurrency) is { } payment)
                CommonDatabase.Balance.UpdateAddPlayerBalance(ClientData.PlayerId, payment, -paymentAmount);
        });
        if (isSaved)
            CommonDatabase.Balance.NotifyDataSetChanged();
    }
}
