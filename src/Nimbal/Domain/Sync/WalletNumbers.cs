/*
 * Lets SyncedNumbers merge and push wallet balances, with the currency id as each number's name.
 * Balances merge as sums: with 100 agreed, 70 here and 120 in the cloud, the result is 120 + (70 -
 * 100) = 90.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Wallets.Local;

namespace Kestrova.Nimbal.Domain.Sync;

/// <summary>A user's balances, by currency.</summary>
internal sealed class WalletNumbers(IDatabase database, ILocalWalletsRepository wallets, string userId)
    : SyncedNumbers(database, userId, "wallets")
{
    public override IReadOnlyList<SyncedNumber> Read() =>
    [
        .. wallets.GetLocalWallets(UserId).Where(LocalWalletAuthenticator.IsAuthentic).Select(row => new SyncedNumber(
            row.Wallet.CurrencyId,
            new PropertyValue(row.Wallet.Balance),
            new PropertyValue(GetAgreedBalance(row.Wallet.CurrencyId)),
            GamePropertyUpdateMethod.Sum,
            row.IsDirty)),
    ];

    /// <remarks>Two devices without a network can spend the same lightbulb; the balance is 0 then.</remarks>
    protected override void Write(string name, PropertyValue value, bool isDirty)
    {
        // With 1 agreed, 0 here and 0 in the cloud, the sum is -1 and 0 is stored.
        var wallet = LocalWallet.Create(new Wallet(UserId, name, Math.Max(0, (long)value.Value)), isDirty);
        // Adding covers a currency without a row; the update then reaches a row that was already
        // there.
        wallets.AddOrIgnoreLocalWallets([wallet]);
        wallets.UpdateLocalWallets([wallet]);
    }

    /// <summary>
    /// Without an authentic agreed wallet the whole balance counts as this device's change.
    /// </summary>
    private long GetAgreedBalance(string currencyId) =>
        wallets.GetAgreedLocalWallet(UserId, currencyId) is { } agreed && LocalWalletAuthenticator.IsAuthentic(agreed)
            ? agreed.Wallet.Balance
            : 0;
}
