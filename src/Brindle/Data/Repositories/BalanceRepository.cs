/*
 * Keeps the player's wallet in the local database in step with the server. Loading and spending
 * both send a request through RequestsInTurn.Wallet, save the returned money with CacheWriter, and
 * then notify listeners if there is reason to. Balances handed out are read back from the
 * database, never taken directly from an answer.
 */
using Kestrova.Common.Data.Cloud;
using Kestrova.Common.Data.Database;
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Boundaries;
using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Flow;
using Kestrova.Core.Flow.Generic;
using Kestrova.Core.Logs;
using SpendPurpose = Kestrova.Core.Cloud.Data.Constants.SpendPurpose;

namespace Kestrova.Common.Data.Repositories;

/// <inheritdoc />
public sealed class BalanceRepository : IBalanceRepository
{
    /// <summary>
    /// Nobody can await an async void method, so an exception that left it could not be caught by
    /// the caller; it ends in the log here.
    /// </summary>
    public async void RefreshPlayerBalance()
    {
        try
        {
            // Counts every answer as news, so listeners are told even when the amounts stayed the
            // same.
            await Load(static _ => true);
        }
        catch (Exception exception)
        {
            Log.Warning(exception);
        }
    }

    /// <remarks>Tells the listeners only of another balance, lest one who loads at every change never ends.</remarks>
    public async Task<PlayerBalance> GetPlayerBalance(LoadingMode loadingMode)
    {
        // Other modes answer from the database alone. An answer without money saves nothing, and
        // the balance already stored is returned.
        if (loadingMode == LoadingMode.Remote)
            await Load(IsNews);
        return GetPlayerBalance();
    }

    public async Task<PlayerBalance> SpendPlayerBalance(CurrencyId currencyId, long amount, string? paymentId = null, PaymentPurpose purpose = PaymentPurpose.Game)
    {
        var form = new SpendMoneyForm(CloudNames.CurrencyIdQueryMapper.Map(currencyId), amount)
        {
            RequestId = paymentId,
            Purpose = purpose == PaymentPurpose.ScoreSpin ? SpendPurpose.ScoreSpin : null,
        };
        return await RequestsInTurn.Wallet.Run(async () =>
        {
            // Unlike a load, a payment without a wallet in its answer fails, and the exception
            // reaches the caller before anything is saved.
            if (await BrindleCloudServices.Wallets.SpendMoney(form).Send() is not { Result.Money: { } money })
                throw new InvalidDataException("The payment came back without a wallet.");

            Save(money, isNews: true);
            return GetPlayerBalance();
        });
    }

    public PlayerBalance GetPlayerBalance()
    {
        var playerId = ClientData.PlayerId;
        return new(playerId, CommonDatabase.Balance.SelectPlayerBalance(playerId).ConvertAll(CurrencyAmountMapper.Map));
    }

    /// <summary>
    /// The notification carries no amounts; each one causes the balance to be read again for the
    /// current player.
    /// </summary>
    public ISource<PlayerBalance> OnPlayerBalanceChanged() => CommonDatabase.Balance.OnDataChanged().Map(GetPlayerBalance);

    private static Task<bool> Load(Func<IReadOnlyList<MoneyData>, bool> isNews) => RequestsInTurn.Wallet.Run(async () =>
    {
        if (await BrindleCloudServices.Wallets.Get().Send() is not { Result.Money: { } money })
            return false;

        // The comparison runs before Save is entered. Made after the write, it would compare the
        // answer with itself and find no news.
        Save(money, isNews(money));
        return true;
    });

    private static void Save(IReadOnlyList<MoneyData> money, bool isNews)
    {
        var isSaved = CacheWriter.Write(() =>
        {
            // The player and the currencies go in before the balance rows that mention their ids.
            var playerId = ClientData.PlayerId;
            CommonDatabase.Players.InsertOrIgnore(playerId, ClientData.UserId);
            CommonDatabase.Currency.InsertCurrencies(money.Select(static item => item.CurrencyId));
            CommonDatabase.Balance.InsertPlayerBalance(money.Select(item => PlayerBalanceEntryMapper.Map(item, playerId)));
        });
        // Listeners read the database, so they are told only once the transaction is committed,
        // and not at all if it was rolled back.
        if (isSaved && isNews)
            CommonDatabase.Balance.NotifyDataSetChanged();
    }

    private static bool IsNews(IReadOnlyList<MoneyData> money)
    {
        var known = CommonDatabase.Balance.SelectPlayerBalance(ClientData.PlayerId).ToDictionary(static entry => entry.CurrencyId, static entry => entry.Amount);
        // With 100 stored for a currency, an answer of 100 is no news, while 90 is, and so is a
        // currency not stored yet. An empty answer is no news either.
        return money.Any(item => !known.TryGetValue(item.CurrencyId, out var amount) || amount != item.Amount);
    }
}
