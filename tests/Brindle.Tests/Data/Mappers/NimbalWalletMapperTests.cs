/*
 * Checks how a framework wallet is mapped to the game's own, including currency names in another
 * case and a currency the game does not know.
 */
using Kestrova.Common.Data.Mappers;
using Kestrova.Common.Domain.Entities;
using Record = Kestrova.Nimbal.Core.Entities.Wallet;

namespace Kestrova.Common.Tests.Data.Mappers;

public class NimbalWalletMapperTests
{
    [Theory]
    [InlineData("CHIPS", (1L << 32) + 5, CurrencyId.Chips, 5)]
    [InlineData("coins", -1, CurrencyId.Coins, -1)]
    [InlineData("pebbles", 7, CurrencyId.Undefined, 7)]
    public void A_wallet_of_the_framework_becomes_the_games(string currency, long balance, CurrencyId currencyId, int mapped)
    {
        // The long balance comes out as an int: (1L << 32) + 5 keeps its low 32 bits and becomes
        // 5, without an overflow error.
        var wallet = NimbalWalletMapper.Map(new Record("u1", currency, balance));

        Assert.Equal(("u1", currencyId, mapped), (wallet.OwnerId, wallet.CurrencyId, wallet.Balance));
        Assert.Equal(currencyId == CurrencyId.Undefined, wallet.IsEmpty);
    }
}
