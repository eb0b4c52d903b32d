using Kestrova.Common.Domain.Entities;
using Kestrova.Core.Flow;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Domain.Interactors.Models;

/// <summary>The player's wallets, kept up to date until it is disposed.</summary>
public interface IZandleWalletsModel : IDisposable
{
    IProperty<List<ZandleWallet>> Wallets { get; }

    void Initialize();

    void UpdateWallets();

    OperationResult EditBalance(ZandleCurrencyId currencyId, long delta);

    /// <inheritdoc cref="Boundaries.IZandleWalletsRepository.Give"/>
    OperationResult Give(string giftId, ZandleCurrencyId currencyId, long amount);
}
