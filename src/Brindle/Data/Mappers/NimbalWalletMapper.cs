using Kestrova.Common.Domain.Entities;
using Record = Kestrova.Nimbal.Core.Entities.Wallet;

namespace Kestrova.Common.Data.Mappers;

/// <summary>Reads the back-end framework's wallets.</summary>
public static class NimbalWalletMapper
{
    /// <summary>Of a balance beyond 32 bits, the low ones remain.</summary>
    public static Wallet Map(Record record) => new(record.UserId, CurrencyIdMapper.Map(record.CurrencyId), unchecked((int)record.Balance));
}
