using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Data.Wallets.Remote;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Sends the balances that the cloud lacks. Never fails: answers 0, or -1 after an error.</summary>
public interface IPushUserWalletsUseCase : IAsyncCommand<int, UserIdArgument>;

/// <inheritdoc cref="IPushUserWalletsUseCase"/>
/// <remarks>A wallet stays marked until the cloud has its balance, so the next push makes up for one that broke off.</remarks>
public sealed class PushUserWalletsUseCase(
    ILocalWalletsRepository localWalletsRepository,
    IRemoteWalletsRepository remoteWalletsRepository) : IPushUserWalletsUseCase
{
    private readonly ILocalWalletsRepository _localWalletsRepository = localWalletsRepository;
    private readonly IRemoteWalletsRepository _remoteWalletsRepository = remoteWalletsRepository;

    public async Task<int> Execute(UserIdArgument args)
    {
        try
        {
            var rows = _localWalletsRepository.GetLocalWallets(args.UserId)
                .Where(row => row.IsDirty && LocalWalletAuthenticator.IsAuthentic(row))
                .ToList();
            if (rows.Count == 0)
            {
                NBLog.LogMessage("Nothing to push: all users wallets are clean!");
                return 0;
            }

            await _remoteWalletsRepository.AddOrUpdateRemoteWallets(args.UserId, rows.Select(row => row.Wallet));
            _localWalletsRepository.ConfirmPushedLocalWallets(rows);
            return 0;
        }
        catch (Exception exception)
        {
            NBLog.LogWarning($"Push users wallets error: {exception}!");
            return -1;
        }
    }
}
