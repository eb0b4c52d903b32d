using Kestrova.Nimbal.Core.Entities;

namespace Kestrova.Nimbal.Data.Wallets.Local;

/// <summary>A wallet as this device keeps it: signed, and marked while the cloud lacks its balance.</summary>
public readonly record struct LocalWallet(Wallet Wallet, string Token, bool IsDirty)
{
    /// <summary>Signs a balance.</summary>
    public static LocalWallet Create(Wallet wallet, bool isDirty) =>
        new(wallet, LocalWalletAuthenticator.CreateToken(wallet), isDirty);

    public bool Equals(LocalWallet other) => Wallet == other.Wallet;

    public override int GetHashCode() => Wallet.GetHashCode();

    public override string ToString() => $"'{Wallet}', '{Token}', '{IsDirty}'";
}
