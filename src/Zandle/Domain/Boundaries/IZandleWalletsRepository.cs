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

    /// <summary>Fails where there is no wallet to change, or it can not be written.</summary>
    OperationResult EditBalance(ZandleCurrencyId currencyId, long delta);

    /// <summary>Adds a gift, once for each id: a second time succeeds and adds nothing.</summary>
    OperationResult Give(string giftId, ZandleCurrencyId currencyId, long amount);
}
