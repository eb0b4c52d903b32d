using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>Reads and writes WALLETS.</summary>
public sealed class LocalWalletsRepository(IDatabase database, IMapper<ICursor, LocalWallet> mapper) : ILocalWalletsRepository
{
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
            database.Execute(
                "INSERT OR IGNORE INTO WALLETS(USER_ID, CURRENCY_ID, BALANCE, TOKEN, IS_DIRTY) VALUES(?, ?, ?, ?, ?);",
                wallet.UserId, wallet.CurrencyId, wallet.Balance, token, isDirty);
        }
    });

    public void UpdateLocalWallets(IEnumerable<LocalWallet> wallets) => database.InTransaction(() =>
    {
        foreach (var (wallet, token, isDirty) in wallets)
        {
            database.Execute(
                "UPDATE WALLETS SET BALANCE = ?, TOKEN = ?, IS_DIRTY = ? WHERE USER_ID = ? AND CURRENCY_ID = ?;",
                wallet.Balance, token, isDirty, wallet.UserId, wallet.CurrencyId);
        }
    });

    public void SetLocalWalletsDirty(string userId, bool isDirty) =>
        database.Execute("UPDATE WALLETS SET IS_DIRTY = ? WHERE USER_ID = ?;", isDirty, userId);

    public void ConfirmPushedLocalWallets(IEnumerable<LocalWallet> wallets) => database.InTransaction(() =>
    {
        foreach (var (wallet, token, _) in wallets)
        {
            database.Execute(
                "UPDATE WALLETS SET IS_DIRTY = 0 WHERE USER_ID = ? AND CURRENCY_ID = ? AND TOKEN = ?;",
                wallet.UserId, wallet.CurrencyId, token);
        }
    });
}
