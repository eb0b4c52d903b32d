using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>The wallets that the cloud keeps.</summary>
public interface IRemoteWalletsRepository
{
    Task<IReadOnlyList<RemoteWallet>> GetRemoteWallets(string userId);

    Task AddOrUpdateRemoteWallets(string userId, IEnumerable<Wallet> wallets);
}
