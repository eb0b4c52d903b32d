/*
 * Reads and changes the balances of the current user, answering each read from the local
 * repository. Changes go through the edit use case first and are then pushed without waiting,
 * while a remote read pushes and then pulls before it looks at the local rows. Gifts also leave a
 * receipt in the shared preferences, which makes a repeated Give do nothing.
 */
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Data.Client;
using Kestrova.Nimbal.Data.SharedPreferences;
using Kestrova.Nimbal.Data.Wallets.Local;
using Kestrova.Nimbal.Domain;
using Kestrova.Nimbal.Domain.Wallets;

namespace Kestrova.Nimbal.Features.Wallets;

/// <summary>The wallets of this device's player.</summary>
public sealed class WalletsService(
    IDatabase database,
    ISharedPreferencesGateway sharedPreferences,
    IClientGateway clientGateway,
    ILocalWalletsRepository localWalletsRepository,
    IPullUserWalletsUseCase pullUserWalletsUseCase,
    IPushUserWalletsUseCase pushUserWalletsUseCase,
    IEditBalanceUseCase editBalanceUseCase) : IWalletsService
{
    public async Task<IReadOnlyList<Wallet>> GetWallets(DataSource dataSource)
    {
        var userId = clientGateway.GetUserId();
        if (dataSource == DataSource.Remote)
        {
            // What was earned or spent offline goes up before the cloud's balances come down.
            await pushUserWalletsUseCase.Execute(new UserIdArgument(userId));
            await pullUserWalletsUseCase.Execute(new UserIdArgument(userId));
        }

        return [.. localWalletsRepository.GetLocalWallets(userId).Select(row => row.Wallet)];
    }

    public void EditBalance(string currencyId, long delta)
    {
        var clientId = clientGateway.GetUserId();
        editBalanceUseCase.Execute(new EditBalanceUseCaseArgs(clientId, currencyId, delta));
        // Not awaited: the caller gets control back without learning whether the push succeeded.
        pushUserWalletsUseCase.Execute(new UserIdArgument(clientId)).Forget();
    }

    public void Give(string giftId, string currencyId, long amount)
    {
        // The key holds gift and currency, so one gift can pay in two currencies: gift/g1/gold and
        // gift/g1/gems are separate receipts.
        var receipt = $"gift/{giftId}/{currencyId}";
        if (sharedPreferences.GetValue(receipt).Length > 0)
            return;

        var clientId = clientGateway.GetUserId();
        database.InTransaction(() =>
        {
            editBalanceUseCase.Execute(new EditBalanceUseCaseArgs(clientId, currencyId, amount));
            // Comes after the edit: if that throws, no receipt is written and Give can be tried
            // again.
            sharedPreferences.SetValue(receipt, $"{amount}");
        });
        pushUserWalletsUseCase.Execute(new UserIdArgument(clientId)).Forget();
    }
}
