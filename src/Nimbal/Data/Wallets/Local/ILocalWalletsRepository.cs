namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>The signed wallets of this device.</summary>
public interface ILocalWalletsRepository
{
    LocalWallet? GetLocalWallet(string userId, string currencyId);

    IReadOnlyList<LocalWallet> GetLocalWallets(string userId);

    void AddOrIgnoreLocalWallets(IEnumerable<LocalWallet> wallets);

    /// <summary>Changes the wallets that exist and adds none.</summary>
    void UpdateLocalWallets(IEnumerable<LocalWallet> wallets);

    void SetLocalWalletsDirty(string userId, bool isDirty);

    /// <summary>Clears the dirty flag of the wallets that still hold what was pushed.</summary>
    void ConfirmPushedLocalWallets(IEnumerable<LocalWallet> wallets);
}
