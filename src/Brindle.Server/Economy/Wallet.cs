/*
 * Reads and changes the balances in the money table, one row for each player and currency. Spend
 * serves the clients and pays inside call.Once, while Pay, Add and Set serve the server's other
 * code. Pay can refuse, so callers take the money before they give anything for it.
 */
using Kestrova.Brindle.Server.Calls;
using Kestrova.Brindle.Server.Games;
using Kestrova.Core.Cloud.Data;
using Kestrova.Core.Cloud.Data.Constants;
using Kestrova.Core.Cloud.Forms;
using Kestrova.Core.Cloud.Responses;
using Kestrova.Core.Http.Firebase;

namespace Kestrova.Brindle.Server.Economy;

/// <summary>The players' money. It moves only here.</summary>
internal static class Wallet
{
    /// <summary>As much as clients can read.</summary>
    private const int Largest = int.MaxValue;

    public static GetWalletResponse Get(Call call, FirebaseRequestForm form) => new()
    {
        Result = new()
        {
            Money = call.Tables.All(
                row => new MoneyData { CurrencyId = row.GetString("currency"), Amount = row.GetInt("amount") },
                "SELECT currency, amount FROM money WHERE player = ?",
                call.Player),
        },
    };

    public static GetWalletResponse Spend(Call call, SpendMoneyForm form)
    {
        if (form.Amount <= 0 || form.CurrencyId is not { } currency)
            throw Refusal.Nonsense("Nothing can not be spent.");

        call.Once(form, () =>
        {
            Pay(call, currency, form.Amount);
            // Only a payment of exactly the game's price in chips, with no purpose, counts as
            // paying for a game. Its request id becomes the id by which the result finds the game.
            if (form.Purpose is null && currency == CurrencyId.Chips && form.Amount == call.Rules.Economy.GamePrice)
                PaidGames.Add(call, form.RequestId);
        });
        return Get(call, form);
    }

    /// <exception cref="Refusal">The player has less.</exception>
    public static void Pay(Call call, string currency, long amount)
    {
        // Check and deduction are one statement, so the balance can not fall below zero. No
        // changed row means too little money or none of that currency.
        if (call.Tables.Change("UPDATE money SET amount = amount - ?1 WHERE player = ?2 AND currency = ?3 AND amount >= ?1", amount, call.Player, currency) == 0)
            throw Refusal.NotEnough(currency);
    }

    /// <summary>
    /// A first amount creates the row; later ones are added and stop at Largest.
    /// </summary>
    public static void Add(Call call, string player, string currency, int amount) => call.Tables.Change(
        """
        INSERT INTO money (player, currency, amount) VALUES (?1, ?2, ?3)
        ON CONFLICT DO UPDATE SET amount = min(amount + ?3, ?4)
        """,
        player,
        currency,
        amount,
        Largest);

    /// <summary>
    /// Replaces the balance instead of adding to it.
    /// </summary>
    public static void Set(Call call, string player, string currency, long amount) =>
        call.Tables.Change("INSERT OR REPLACE INTO money (player, currency, amount) VALUES (?, ?, ?)", player, currency, amount);
}
