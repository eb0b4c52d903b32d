/*
 * Sends changed wallet balances to the cloud after merging in what the cloud holds. Execute queues
 * the work and offers LocalRows.Push only rows that are dirty and authentic, so a row that fails
 * the check is no reason to push. Push reads the cloud's wallets once and uses that reading both
 * for the merge and for the revisions sent along.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Data.Wallets.Remote;
using Kestrova.Nimbal.Domain.Sync;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Adds to the cloud's balances what changed here. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserWalletsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserWalletsUseCase"/>
public sealed class PushUserWalletsUseCase(
    IDatabase database,
    ILocalWalletsRepository localWalletsRepository,
    IRemoteWalletsRepository remoteWalletsRepository) : IPushUserWalletsUseCase
{
    private readonly PushQueue _queue = new();

    public Task<int> Execute(UserIdArgument args) => _queue.Run(args, () => LocalRows.Push(
        () => localWalletsRepository.GetLocalWallets(args.UserId)
            .Where(row => row.IsDirty && LocalWalletAuthenticator.IsAuthentic(row)),
        () => Push(args.UserId),
        () => NBLog.LogMessage("Nothing to push: all users wallets are clean!"),
        exception => NBLog.LogWarning($"Push users wallets error: {exception}!")));

    private async Task Push(string userId)
    {
        SyncedNumbers.CheckAccount(userId);
        var remoteWallets = await remoteWalletsRepository.GetRemoteWallets(userId);
        // One dirty wallet stops the push for all currencies, before the merge touches the local
        // rows.
        UnsettledDocumentException.ThrowIf(remoteWallets.Any(remote => remote.IsDirty));
        var numbers = new WalletNumbers(database, localWalletsRepository, userId);
        // The merge comes before numbers.Push, on the same WalletNumbers object, so that what is
        // sent builds on the cloud's balances.
        numbers.Merge(
            remoteWallets.ToDictionary(remote => remote.Wallet.CurrencyId, remote => new PropertyValue(remote.Wallet.Balance)),
            [.. remoteWallets.Select(remote => remote.Revision.Own)]);

        var revisions = remoteWallets.ToDictionary(remote => remote.Wallet.CurrencyId, remote => remote.Revision);
        await numbers.Push((pushId, changed) => remoteWalletsRepository.AddOrUpdateRemoteWallets(userId, pushId, changed.Select(
            number => new RemoteWallet(new Wallet(userId, number.Name, (long)number.Value.Value), IsDirty: true)
            {
                // A currency the cloud lacks gets the default revision: if the cloud holds only
                // gold, a silver wallet is sent with that.
                Revision = revisions.GetValueOrDefault(number.Name),
            })));
    }
}
