/*
 * Reads the cloud's wallets and merges the confirmed ones into the local rows through
 * WalletNumbers. A failed read is not caught here but reaches the caller.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Data.Wallets.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Takes over the cloud's balances, with what this device still has to push.</summary>
public interface IPullUserWalletsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPullUserWalletsUseCase"/>
public sealed class PullUserWalletsUseCase(
    IDatabase database,
    ILocalWalletsRepository localWalletsRepository,
    IRemoteWalletsRepository remoteWalletsRepository) : IPullUserWalletsUseCase
{
    public async Task<int> Execute(UserIdArgument args)
    {
        var remoteWallets = await remoteWalletsRepository.GetRemoteWallets(args.UserId);
        // Dirty wallets are left out one by one, where PushUserWalletsUseCase refuses the whole
        // set. The list fixes one selection for both the balances and the revisions below.
        var confirmed = remoteWallets.Where(remote => !remote.IsDirty).ToList();
        // ToDictionary throws if two wallets share a currency.
        new WalletNumbers(database, localWalletsRepository, args.UserId).Merge(
            confirmed.ToDictionary(remote => remote.Wallet.CurrencyId, remote => new PropertyValue(remote.Wallet.Balance)),
            [.. confirmed.Select(remote => remote.Revision.Own)]);
        return 0;
    }
}
