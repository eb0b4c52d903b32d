/*
 * Stores wallets by user and currency, and through AgreedRows finds the balances last agreed with
 * the cloud. A new dirty wallet is inserted clean and then updated, so that it passes the same
 * preparation as later changes. The add calls the update inside its own transaction, so
 * InTransaction has to bear nesting.
 */
using System.Globalization;
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Sync;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>Reads and writes WALLETS.</summary>
public sealed class LocalWalletsRepository(IDatabase database, IMapper<ICursor, LocalWallet> mapper) : ILocalWalletsRepository
{
    private readonly AgreedRows _agreedRows = new(
        database, WalletsScheme.TableName, WalletsScheme.Balance, WalletsScheme.UserId, WalletsScheme.CurrencyId);

    public LocalWallet? GetLocalWallet(string userId, string currencyId)
    {
        var rows = database.Fetch(
            "SELECT * FROM WALLETS WHERE USER_ID = ? AND CURRENCY_ID = ?;", mapper, userId, currencyId);
        return rows is [var wallet, ..] ? wallet : null;
    }

    public IReadOnlyList<LocalWallet> GetLocalWallets(string userId) =>
        database.Fetch("SELECT * FROM WALLETS WHERE USER_ID = ?;", mapper, userId);

    public void AddOrIgnoreLocalWallets(IEnumerable<LocalWallet> wallets) => database.InTransaction(() =>
    {
        foreach (var (wallet, token, isDirty) in wallets)
        {
            // Goes in clean even for a dirty wallet. A row that already exists is ignored and
            // keeps its balance, token and flag; the count tells the two cases apart.
            var added = database.Execute(
                "INSERT OR IGNORE INTO WALLETS(USER_ID, CURRENCY_ID, BALANCE, TOKEN, IS_DIRTY) VALUES(?, ?, ?, ?, 0);",
                wallet.UserId, wallet.CurrencyId, wallet.Balance, token);
            // Inserting the row as dirty at once would skip PrepareWrite, which has to meet it
            // while it is still clean.
            if (added > 0 && isDirty)
                UpdateLocalWallets([new(wallet, token, isDirty)]);
        }
    });

    public void UpdateLocalWallets(IEnumerable<LocalWallet> wallets) => database.InTransaction(() =>
    {
        foreach (var (wallet, token, isDirty) in wallets)
        {
            // Has to come before the UPDATE, while the row still holds the old balance and token.
            _agreedRows.PrepareWrite(isDirty, wallet.UserId, wallet.CurrencyId);
            database.Execute(
                "UPDATE WALLETS SET BALANCE = ?, TOKEN = ?, IS_DIRTY = ? WHERE USER_ID = ? AND CURRENCY_ID = ?;",
                wallet.Balance, token, isDirty, wallet.UserId, wallet.CurrencyId);
        }
    });

    public void SetLocalWalletsDirty(string userId, bool isDirty) =>
        database.Execute("UPDATE WALLETS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    /// <summary>
    /// The pattern fails on null, so a wallet without an agreed row gives null. The balance arrives
    /// as text, and one that is no whole number makes Parse throw.
    /// </summary>
    public LocalWallet? GetAgreedLocalWallet(string userId, string currencyId) =>
        _agreedRows.Find(userId, currencyId) is var (balance, token)
            ? new LocalWallet(new Wallet(userId, currencyId, long.Parse(balance, CultureInfo.InvariantCulture)), token, IsDirty: false)
            : null;
}
