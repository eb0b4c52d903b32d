using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Data.Wallets.Remote;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Sends the balances that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserWalletsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserWalletsUseCase"/>
public sealed class PushUserWalletsUseCase(
    ILocalWalletsRepository localWalletsRepository,
    IRemoteWalletsRepository remoteWalletsRepository) : IPushUserWalletsUseCase
{
    public Task<int> Execute(UserIdArgument args) => LocalRows.Push(
        () => localWalletsRepository.GetLocalWallets(args.UserId)
            .Where(row => row.IsDirty && LocalWalletAuthenticator.IsAuthentic(row)),
        rows => remoteWalletsRepository.AddOrUpdateRemoteWallets(args.UserId, rows.Select(row => row.Wallet)),
        localWalletsRepository.ConfirmPushedLocalWallets,
        () => NBLog.LogMessage("Nothing to push: all users wallets are clean!"),
        exception => NBLog.LogWarning($"Push users wallets error: {exception}!"));
}
