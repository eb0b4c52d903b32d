/*
 * Changes one local wallet's balance by a signed amount and marks the row dirty for a later push.
 * Execute takes the stored balance only if the row is authentic, and writes nothing when the
 * wallet is missing or the result would be negative.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Nimbal.Core.Exceptions;
using Kestrova.Nimbal.Core.Logging;
using Kestrova.Nimbal.Data.Wallets.Local;

namespace Kestrova.Nimbal.Domain.Wallets;

/// <summary>Whose balance of which currency changes, and by how much.</summary>
public readonly record struct EditBalanceUseCaseArgs(string ClientId, string CurrencyId, long Delta);

/// <summary>Adds to a balance or takes from it, never below zero.</summary>
public interface IEditBalanceUseCase : ICommand<int, EditBalanceUseCaseArgs>;

/// <inheritdoc cref="IEditBalanceUseCase"/>
public sealed class EditBalanceUseCase(ILocalWalletsRepository localWalletsRepository) : IEditBalanceUseCase
{
    public int Execute(EditBalanceUseCaseArgs args)
    {
        var (clientId, currencyId, delta) = args;
        if (localWalletsRepository.GetLocalWallet(clientId, currencyId) is not { } row)
            throw new ArgumentException($"There are not wallet with currency id {currencyId}!");

        var balance = GetTrustedBalance(row);
        // With a balance of 50, a delta of -50 passes and leaves 0, while -51 throws before
        // anything is written.
        if (balance + delta < 0)
            throw new NotEnoughBalanceException(balance, delta);

        var wallet = new Wallet(clientId, currencyId, balance + delta);
        localWalletsRepository.UpdateLocalWallets([LocalWallet.Create(wallet, isDirty: true)]);
        return 0;
    }

    /// <summary>
    /// A row that fails the check counts as 0: a stored 500 with a delta of 20 becomes 20, and with
    /// -20 the edit throws.
    /// </summary>
    private static long GetTrustedBalance(LocalWallet row)
    {
        if (LocalWalletAuthenticator.IsAuthentic(row))
            return row.Wallet.Balance;

        NBLog.LogWarning($"Edit balance warning: '{row}' is not authentic!");
        return 0;
    }
}
