namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>The wallets that the cloud keeps.</summary>
public interface IRemoteWalletsRepository
{
    Task<IReadOnlyList<RemoteWallet>> GetRemoteWallets(string userId);

    /// <summary>Writes all wallets, or none when one is no longer at the revision that it names.</summary>
    Task AddOrUpdateRemoteWallets(string userId, string pushId, IEnumerable<RemoteWallet> wallets);
}
