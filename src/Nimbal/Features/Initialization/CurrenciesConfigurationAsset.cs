namespace Kestrova.Nimbal.Features.Initialization;

/// <summary>The currencies, with what a new player starts with.</summary>
public sealed record CurrenciesConfigurationAsset(IReadOnlyList<CurrencyConfiguration> Currencies);

public sealed record CurrencyConfiguration(string CurrencyId, long StartAmount);
