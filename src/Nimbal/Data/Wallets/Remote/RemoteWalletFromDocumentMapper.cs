/*
 * Turns a wallet's document into a RemoteWallet, with fallbacks for missing fields and the
 * revision for a later write.
 */
using Kestrova.Nimbal.Core;
using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Cloud.Scheme;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>Reads a wallet from its document.</summary>
public sealed class RemoteWalletFromDocumentMapper : IMapper<IDocument, RemoteWallet>
{
    public RemoteWallet Map(IDocument input)
    {
        var ownerId = input.GetValue(UsersWalletsScheme.OwnerId, string.Empty);
        var currencyId = input.GetValue(UsersWalletsScheme.CurrencyId, string.Empty);
        var balance = input.GetValue(UsersWalletsScheme.Balance, 0L);
        // A wallet without owner or currency is dirty even if its document is not; a missing
        // balance alone reads as 0 and does not count.
        return new RemoteWallet(
            new Wallet(ownerId, currencyId, balance),
            input.IsDirty() || ownerId.Length == 0 || currencyId.Length == 0)
        {
            Revision = DocumentRevision.Read(input),
        };
    }
}
