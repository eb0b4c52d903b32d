using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Features.Wallets;

/// <summary>The player's currencies.</summary>
public interface IWalletsService
{
    Task<IReadOnlyList<Wallet>> GetWallets(DataSource dataSource);

    /// <exception cref="Core.Exceptions.NotEnoughBalanceException">The wallet holds less than is taken.</exception>
    void EditBalance(string currencyId, long delta);

    /// <summary>Adds a gift to a balance, once: the game may end before it has noted elsewhere that the player has it.</summary>
    /// <param name="giftId">Tells this gift from all others that this device ever gives.</param>
    void Give(string giftId, string currencyId, long amount);
}
