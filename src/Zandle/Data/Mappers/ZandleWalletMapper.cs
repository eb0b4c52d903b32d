/*
 * Converts a wallet by sending its currency id through the injected mapper and copying the balance
 * as it is, without rounding or limits.
 */
using Kestrova.Nimbal.Core.Entities;
using Kestrova.Zandle.Domain.Entities;

namespace Kestrova.Zandle.Data.Mappers;

/// <summary>Reads the back end's wallets.</summary>
public interface IZandleWalletMapper
{
    ZandleWallet Map(Wallet wallet);
}

/// <inheritdoc />
public sealed class ZandleWalletMapper(IZandleCurrencyIdMapper currencyIdMapper) : IZandleWalletMapper
{
    public ZandleWallet Map(Wallet wallet) => new(currencyIdMapper.Map(wallet.CurrencyId), wallet.Balance);
}
