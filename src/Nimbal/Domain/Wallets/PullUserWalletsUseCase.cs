using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Data.Wallets.Remote;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Takes over the cloud's balances, except where this device still has a change to push.</summary>
public interface IPullUserWalletsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPullUserWalletsUseCase"/>
public sealed class PullUserWalletsUseCase(
    ILocalWalletsRepository localWalletsRepository,
    IRemoteWalletsRepository remoteWalletsRepository) : IPullUserWalletsUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        var remoteWallets = await remoteWalletsRepository.GetRemoteWallets(args.UserId);
        var unpushed = localWalletsRepository.GetLocalWallets(args.UserId)
            .Where(row => row.IsDirty && LocalWalletAuthenticator.IsAuthentic(row))
            .Select(row => row.Wallet)
            .ToHashSet();
        var confirmed = remoteWallets
            .Where(remote => !remote.IsDirty && !unpushed.Contains(remote.Wallet))
            .Select(remote => LocalWallet.Create(remote.Wallet, isDirty: false))
            .ToList();
        localWalletsRepository.AddOrIgnoreLocalWallets(confirmed);
        localWalletsRepository.UpdateLocalWallets(confirmed);
        return 0;
    }
}
