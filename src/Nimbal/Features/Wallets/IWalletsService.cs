using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Wallets;

/// <summary>The player's currencies.</summary>
public interface IWalletsService
{
    Task<IReadOnlyList<Wallet>> GetWallets(DataSource dataSource);

    /// <exception cref="Core.Exceptions.NotEnoughBalanceException">The wallet holds less than is taken.</exception>
    void EditBalance(string currencyId, long delta);
}
