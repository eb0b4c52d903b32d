using Kestrova.Nimbal.Core.Cloud;
using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Remote;

/// <summary>A wallet as the cloud knows it; dirty when the cloud does not vouch for it.</summary>
public readonly record struct RemoteWallet(Wallet Wallet, bool IsDirty)
{
    public DocumentRevision Revision { get; init; }

    public bool Equals(RemoteWallet other) => Wallet == other.Wallet;

    public override int GetHashCode() => Wallet.GetHashCode();
}
