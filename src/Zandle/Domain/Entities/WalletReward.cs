namespace Kestrova.Zandle.Domain.Entities;

/// <summary>An amount to add to a wallet.</summary>
public sealed record WalletReward(ZandleCurrencyId CurrencyId, long Amount);
