using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Wallets;

namespace Kestrova.Nimbal.Features.Wallets;

/// <summary>The wallets of this device's player.</summary>
public sealed class WalletsService(
    IClientGateway clientGateway,
    ILocalWalletsRepository localWalletsRepository,
    IPullUserWalletsUseCase pullUserWalletsUseCase,
    IPushUserWalletsUseCase pushUserWalletsUseCase,
    IEditBalanceUseCase editBalanceUseCase) : IWalletsService
{
    private readonly IClientGateway _clientGateway = clientGateway;
    private readonly ILocalWalletsRepository _localWalletsRepository = localWalletsRepository;
    private readonly IPullUserWalletsUseCase _pullUserWalletsUseCase = pullUserWalletsUseCase;
    private readonly IPushUserWalletsUseCase _pushUserWalletsUseCase = pushUserWalletsUseCase;
    private readonly IEditBalanceUseCase _editBalanceUseCase = editBalanceUseCase;

    public async Task<IReadOnlyList<Wallet>> GetWallets(DataSource dataSource)
    {
        var userId = _clientGateway.GetUserId();
        if (dataSource == DataSource.Remote)
        {
            // What was earned or spent offline goes up before the cloud's balances come down.
            await _pushUserWalletsUseCase.Execute(new UserIdArgument(userId));
            await _pullUserWalletsUseCase.Execute(new UserIdArgument(userId));
        }

        return [.. _localWalletsRepository.GetLocalWallets(userId).Select(row => row.Wallet)];
    }

    public void EditBalance(string currencyId, long delta)
    {
        var clientId = _clientGateway.GetUserId();
        _editBalanceUseCase.Execute(new EditBalanceUseCaseArgs(clientId, currencyId, delta));
        _ = _pushUserWalletsUseCase.Execute(new UserIdArgument(clientId));
    }
}
