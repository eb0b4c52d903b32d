namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>The signed wallets of this device.</summary>
public interface ILocalWalletsRepository
{
    LocalWallet? GetLocalWallet(string userId, string currencyId);

    IReadOnlyList<LocalWallet> GetLocalWallets(string userId);

    /// <remarks>The start amount of a new wallet is no change: a balance that the cloud already has goes before it.</remarks>
    void AddOrIgnoreLocalWallets(IEnumerable<LocalWallet> wallets);

    /// <summary>Changes the wallets that exist and adds none.</summary>
    void UpdateLocalWallets(IEnumerable<LocalWallet> wallets);

    void SetLocalWalletsDirty(string userId, bool isDirty);

    /// <summary>The wallet as the cloud last knew it; none when the cloud never did.</summary>
    LocalWallet? GetAgreedLocalWallet(string userId, string currencyId);
}
