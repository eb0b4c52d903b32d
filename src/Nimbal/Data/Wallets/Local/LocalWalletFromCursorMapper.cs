/*
 * Turns a row into a LocalWallet. The token is passed on as stored and not checked here, so a row
 * whose token does not fit its balance still maps.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Database;
using Kestrova.Nimbal.Core.Database.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>Reads a row of WALLETS.</summary>
public sealed class LocalWalletFromCursorMapper : IMapper<ICursor, LocalWallet>
{
    public LocalWallet Map(ICursor input) => new(
        new Wallet(
            input.GetString(WalletsScheme.UserId),
            input.GetString(WalletsScheme.CurrencyId),
            input.GetLong(WalletsScheme.Balance)),
        input.GetString(WalletsScheme.Token),
        input.GetBool(WalletsScheme.IsDirty));
}
