/*
 * Reads one wallet by currency or all together, and changes a balance.
 */
using Kestrova.Common.Domain.Entities;

namespace Kestrova.Common.Domain.Boundaries;

/// <summary>The player's wallets.</summary>
public interface IWalletsRepository
{
    /// <summary>
    /// Takes the difference, not the new balance.
    /// </summary>
    Task<OperationResult> AddBalance(CurrencyId currencyId, int delta);

    Task<Wallet> GetWallet(CurrencyId currencyId, LoadingMode loadingMode);

    Task<List<Wallet>> GetWallets(LoadingMode loadingMode);
}
