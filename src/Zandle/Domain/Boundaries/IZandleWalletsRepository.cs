using Kestrova.Common.Domain.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Boundaries;

/// <summary>The player's wallets.</summary>
public interface IZandleWalletsRepository
{
    /// <summary>Raised after an edit made through any instance.</summary>
    event EventHandler WalletsChanged;

    /// <summary>The wallets; an empty list when they cannot be read.</summary>
    Task<List<ZandleWallet>> GetWallets(LoadingMode loadingMode);

    /// <summary>Fails while there is no wallet to change, as before the first sign-in.</summary>
    OperationResult EditBalance(ZandleCurrencyId currencyId, long delta);
}
